/// <content>The life bar of the boss.</content>
public sealed partial class Header
{
    /// <summary>Shows the life of the boss, if the level has one.</summary>
    public SceneObject? lifeBar { get; private set; }

    /// <summary>Makes the bar, which stays hidden until the level can be played.</summary>
    public void AddBossLifeBar()
    {
        if (EleManager.Instance.bossList is not [var boss, ..])
            return;
        lifeBar?.Destroy();
        lifeBar = SceneObject.From(World.Templates.Find(BossLifeBarCtrl.Key)!, lifeBarParent);
        lifeBar.Active = false;
        lifeBar.Get<BossLifeBarCtrl>()!.UpdatePercent(boss.curLife, boss.maxLife);
    }
}
