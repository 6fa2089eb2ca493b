namespace VoZurovaRevevo.Triple;

/// <content>What the player sees when two special pieces go off together.</content>
public partial class Qv_Jewel
{
    /// <summary>Shows this piece and its partner circling each other; null when there is no picture of it. The effect sleeps when they are done.</summary>
    public SceneObject? CreateJewelForwardShakeEffect(Qv_Jewel partner)
    {
        if (QvGameEffect.Show(ComposeEffect.Key, Position.X, Position.Y) is not { } effect)
            return null;
        effect.Get<ClipPlayer>()!.Play(ComposeEffect.GetClip(partner.column - column, partner.row - row));
        EventSystem.Instance.PushEvent(EventNames.EVENT_AUDIO_PLAY_BY_KEY, "SpecComposeSound");
        return effect;
    }

    /// <summary>Shows on the edge towards a cell that something special starts here.</summary>
    public SceneObject? CreateMissileWithPowerupsEffect(int col, int row)
    {
        const float toEdge = 0.5f;
        var (dx, dy) = (Math.Sign(col - column), Math.Sign(row - this.row));
        return QvGameEffect.Show("rocketWithPowerupsEffectPrefab", Position.X + dx * toEdge, Position.Y + (dx == 0 ? dy * toEdge : 0));
    }
}
