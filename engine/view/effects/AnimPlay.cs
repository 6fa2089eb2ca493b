namespace VoZurovaRevevo.Triple;

/// <summary>Plays a clip and calls when it is over.</summary>
public static class AnimPlay
{
    /// <summary>Without a player the call comes at once, without the clip in the next step.</summary>
    public static void PlayAnim(ClipPlayer? anim, string name, Action? callBack)
    {
        if (anim is null)
            callBack?.Invoke();
        else
            anim.Play(name, ended: callBack);
    }
}
