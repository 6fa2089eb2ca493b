using static VoZurovaRevevo.GameEnum;

namespace VoZurovaRevevo.Triple;

/// <content>What the player sees and hears of the piece. No rule depends on it.</content>
public partial class Qv_Jewel
{
    /// <summary>Sets the pictures of the piece to its colour.</summary>
    public void UpdatePic()
    {
    }

    /// <summary>Shows the picture of the special kind.</summary>
    public void UpdateJewelSprite()
    {
    }

    /// <summary>Bursts: <paramref name="shards"/> is the colour if it is not the piece's own.</summary>
    public virtual void AddShatterEffect(string shards = "", bool isEffectHit = false)
    {
    }

    /// <summary>The player's finger is on the piece.</summary>
    public void OnTouch()
    {
    }

    public void OnTouchRelease()
    {
    }

    public void HideTipes()
    {
    }

    public void PlayResetAni()
    {
    }

    /// <summary>Trembles while the whole board does.</summary>
    public void SetJewelShakeAni()
    {
    }

    /// <summary>Trembles under the beam of a colour bomb.</summary>
    public void SetJewelOrbShakeAni()
    {
    }

    /// <summary>Swells as it becomes a special piece.</summary>
    public void SetJewelPowerAni()
    {
    }

    public void SetJewelPicVisiable(bool visible)
    {
    }

    /// <summary>Hides what has not yet come out of a spawner or a teleporter.</summary>
    public void OnDropCallBack(moveDir dir)
    {
    }

    /// <summary>Fades over to the pictures of the new colour, and calls when the old ones are gone.</summary>
    void FadeToColor(Action? faded) => faded?.Invoke();

    /// <summary>Vanishes while the board is mixed.</summary>
    public void FadeAway(float seconds)
    {
    }

    /// <summary>Brings back what hits and effects changed of the picture.</summary>
    void ResetLook()
    {
    }

    void ShowLanding()
    {
    }

    void ShowHitPoints(int points, bool beHit)
    {
    }

    void PlayHitSound()
    {
    }
}
