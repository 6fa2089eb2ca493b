/// <summary>The window in which a chest of awards opens.</summary>
public class AwardChestControl : Component
{
    public const string MapChest = "chestAwardDlg";

    public const int BlackBackground = 0;

    public static bool isOpen => World.Current.Scenes.FindAny<AwardChestControl>() is not null;

    public ChestAwards? Awards { get; private set; }

    public int BackgroundMode { get; private set; }

    public void SetBackgroundMode(int mode) => BackgroundMode = mode;

    public void SetCommonInfo(ChestAwards awards) => Awards = awards;
}
