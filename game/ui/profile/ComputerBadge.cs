/// <summary>A small robot on the face of a rival whom the computer plays. Without a real server all rivals are.</summary>
public static class ComputerBadge
{
    /// <summary>Adds a hidden one.</summary>
    public static SceneObject On(SceneObject head, float size)
    {
        var badge = Layout.PictureOn(head, "computer_badge", Anchor.BottomLeft, size, new Vector2(-size / 5, 0));
        badge.KeepsClicks = badge.Object.Active = false;
        return badge.Object;
    }

    public static void Show(SceneObject badge, bool isRival) => badge.Active = isRival && Qv_Client.PlaysWithComputers;
}
