/// <summary>An obstacle that stands in its cell until it has been hit often enough.</summary>
public abstract class EleCrate : Block;
