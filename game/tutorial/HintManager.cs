/// <summary>Leads the player through the lesson of a level. No level has one yet.</summary>
public sealed class HintManager : Component
{
    public static HintManager? current => World.Current.Find<HintManager>().Alive();

    public SceneObject? HintHandObj { get; set; }
    public Camera? gameCamera { get; set; }

    /// <summary>Whether the lesson waits for something that the player does freely.</summary>
    public bool needWaitGuide
    {
        get => QvMapData.Instance.hintManagerNeedWaitGuide;
        set => QvMapData.Instance.hintManagerNeedWaitGuide = value;
    }

    /// <summary>The name of the booster that the lesson lets the player arm now; empty when there is none.</summary>
    public string AllowedBooster { get; set; } = "";

    /// <summary>The player has done what the lesson showed.</summary>
    public void ShowNextOk()
    {
    }

    public void ShowHintInLevel()
    {
    }

    protected override void OnEnabled() => World.Set(this);
}
