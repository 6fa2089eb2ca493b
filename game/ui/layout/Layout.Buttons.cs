using System.Numerics;

namespace Zintaro.UI;

/// <content>What the player presses.</content>
public partial class Layout
{
    /// <summary>The green button, which leads on, or one that looks different and leads elsewhere. It grows with its text.</summary>
    public (Button Button, LocalizationText Text) Button(string text, Action pressed, ButtonLook? look = null)
    {
        look ??= ButtonLook.Green;
        var face = PictureOn(Object, look.Picture);
        face.Scale = look.Scale;
        face.Object.Add<Row>(row =>
        {
            row.Least = new Vector2(ButtonLook.Width, ButtonLook.Height * look.Scale);
            row.Padding = new Vector4(60, 26, 60, 8) * look.Scale;
        });
        var label = TextOn(face.Object, text, look.TextSize, Lettering.Rimmed(look.Rim) with { Bottom = look.Shade });
        (label.Hugs, label.Wraps, label.LongestLine) = (true, false, ButtonLook.LongestText);
        return (Pressable(face.Object, pressed), label);
    }

    /// <summary>A frame for a thing that can be chosen, with its number in the corner.</summary>
    public (Button Button, LocalizationText Count) Slot(string picture, string count, Action pressed)
    {
        const float size = 206, pictureSize = 156, badgeSize = 84, countSize = 40;
        var slot = PictureOn(Object, "slot");
        slot.Frame.Size = new Vector2(size);
        PictureOn(slot.Object, picture).Frame.Hold(Anchor.Center, new Vector2(pictureSize));
        var badge = PictureOn(slot.Object, "badge");
        badge.Frame.Hold(Anchor.BottomRight, new Vector2(badgeSize), new Vector2(22, -16));
        var label = TextOn(badge.Object, count, countSize, Lettering.Rimmed(Color.Hex("#680222")));
        label.Frame.Fill();
        return (Pressable(slot.Object, pressed), label);
    }

    /// <summary>Makes a thing a button, which clicks unless it closes the window: that has a sound of its own.</summary>
    public static Button Pressable(SceneObject thing, Action pressed)
    {
        var button = thing.Add<Button>();
        button.Clicked += () =>
        {
            pressed();
            if (button.Object.GetAbove<Popup>() is { IsClosing: false } popup)
                popup.ButtonClickAudio();
        };
        return button;
    }
}
