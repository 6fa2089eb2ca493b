/// <summary>What the player sees between two levels.</summary>
public sealed partial class MapScene : Component
{
    /// <summary>The window that the next map opens when it starts.</summary>
    public static string autoOpenDlgName
    {
        get => World.Current.Get<Arrival>().Window;
        set => World.Current.Get<Arrival>().Window = value;
    }

    public static void Build()
    {
        Canvas.Create(PopupCreate.MainCanvas);
        new SceneObject(nameof(MapScene)).Add<MapScene>();
    }

    /// <summary>Counts the coins that are shown up to those that the player has. The map shows none yet.</summary>
    public void UpdateCoinAmountLabel(float IsGoldAddWait = 0)
    {
    }

    sealed class Arrival
    {
        public string Window { get; set; } = "";
    }
}
