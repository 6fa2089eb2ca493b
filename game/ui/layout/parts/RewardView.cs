namespace Zintaro.UI;

/// <summary>One reward, with its amount over its lower edge.</summary>
public sealed class RewardView : Component
{
    public Image Picture { get; private set; } = null!;

    public LocalizationText Amount { get; private set; } = null!;

    /// <summary>Makes one that shows nothing yet.</summary>
    public static RewardView On(SceneObject parent, RewardLook look)
    {
        var hang = look.TextSize * 0.3f;
        var place = new SceneObject("reward", parent) { Active = false };
        place.Add<Frame>().Size = new Vector2(look.Size, look.Size + hang);
        var view = place.Add<RewardView>();
        view.Picture = new SceneObject("picture", place).Add<Image>(picture => picture.KeepsShape = true);
        view.Picture.Frame.Hold(Anchor.Center, new Vector2(look.PictureSize), new Vector2(0, hang / 2));
        view.Amount = Layout.TextOn(place, "", look.TextSize, Letterings.Amount);
        view.Amount.Wraps = false;
        view.Amount.Frame.Hold(Anchor.Bottom, new Vector2(look.Size, look.TextSize * 1.25f));
        return view;
    }

    /// <summary>Shows a reward, or hides for none.</summary>
    public void Show(RewardFace? reward)
    {
        Object.Active = reward is not null;
        if (reward is not { } face)
            return;
        Picture.Sprite = World.Get<Pictures>().Find(face.Picture);
        Picture.Enabled = Picture.Sprite is not null;
        Amount.Text = face.Amount;
    }
}
