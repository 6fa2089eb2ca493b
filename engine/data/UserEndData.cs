namespace VoZurovaRevevo.Triple;

/// <summary>What is reported at the end of a level.</summary>
public sealed class UserEndData : UserData;
