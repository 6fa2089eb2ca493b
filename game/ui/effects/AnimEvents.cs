/// <summary>What the clips of a window with stars call for: their sounds, and the next clip.</summary>
public sealed class AnimEvents : Component, IHearClips
{
    public StatePlayer? CurAni { get; set; }

    public void playVoide(int index) => SoundManager.current.PlayStarSound(index);

    public void PlayNextAni(string name)
    {
        if (name.Length > 0)
            CurAni?.Play(name);
    }

    public void PlayStarBig() => EventSystem.Instance.PlaySound("UI_Operate_SUC1");

    public void PlayStarHit() => EventSystem.Instance.PlaySound("UI_Operate_SUC");

    void IHearClips.OnClipCall(string name, string argument)
    {
        switch (name)
        {
            case nameof(playVoide) when int.TryParse(argument, out var index):
                playVoide(index);
                break;
            case nameof(PlayNextAni):
                PlayNextAni(argument);
                break;
            case nameof(PlayStarBig):
                PlayStarBig();
                break;
            case nameof(PlayStarHit):
                PlayStarHit();
                break;
        }
    }
}
