/// <summary>The game's name for the shadow of something that flies.</summary>
public sealed class SceneObject2DShadow : Qv_SceneObject2DShadow;
