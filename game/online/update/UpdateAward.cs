/// <summary>What a player gets for installing a new version: a while in which levels cost no life.</summary>
static class UpdateAward
{
    public static int Minutes => (int)Engine.Instance.engineConfig.Get(Tunables.upgradeAwardLifeTime);

    public static GameItemConf Item(int times) => new((int)propsType.timeLife, 0, Minutes * times);

    /// <summary>Shows it in the light of a stage, and answers the label of its minutes.</summary>
    public static Label ShowIn(Layout window)
    {
        var stage = window.Stage();
        stage.Light();
        stage.Picture("update_lives", 260);
        return stage.Text($"{Minutes}{ItemIconControl.MIN_STR}", 84, Letterings.OnPicture);
    }
}
