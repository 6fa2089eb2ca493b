namespace VoZurovaRevevo.Triple;

/// <summary>Fills with jewels of one colour, and then fires. No template has one yet.</summary>
public class EleRocketGun : Block
{
    public virtual bool CanBeAttack(string jewelColor) => false;

    /// <summary>Whether all the jewels that it needs have been sent.</summary>
    public virtual bool GetFull() => false;

    /// <summary>A jewel has been sent.</summary>
    public virtual void UpdateNum()
    {
    }

    /// <summary>A jewel has arrived.</summary>
    public virtual void UpdateShowNum()
    {
    }

    public override void OnHit(in HitArgs hit)
    {
    }
}
