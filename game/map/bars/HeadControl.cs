using System.Numerics;

/// <summary>A player's face in its frame.</summary>
public sealed class HeadControl : Component
{
    const string PlainFrame = "avatar_frame";

    Image _face = null!, _frame = null!;

    public SceneObject Face => _face.Object;

    /// <param name="size">The width of the frame.</param>
    public static HeadControl On(SceneObject parent, float size)
    {
        // A frame is drawn 128 x 160, with room for its pointer below the ring.
        const float faceShare = 0.72f, frameShare = 160 / 128f, ringAboveMiddle = 18 / 128f;
        var made = new SceneObject("head", parent);
        made.Add<Frame>().Size = new Vector2(size);
        return made.Add<HeadControl>(head =>
        {
            head._face = Layout.PictureOn(made, "avatar_1", Anchor.Center, size * faceShare);
            head._frame = Layout.PictureOn(made, "avatar_ring", Anchor.Center, size * frameShare, new Vector2(0, -size * ringAboveMiddle));
        });
    }

    public void ShowPlayer(bool inMap) => Set(Qv_Account.Instance.playerInfo.headIconID, Qv_Account.Instance.playerInfo.headFrameID, inMap);

    /// <param name="inMap">Whether the frame points down at a level.</param>
    public void Set(int headIcon, int headFrame, bool inMap)
    {
        var items = ConfigManager.Instance.propsConfigMan;
        var frame = items.GetConfig((GameEnum.propsType)headFrame).icon1 ?? PlainFrame;
        _face.Sprite = PictureNames.Find(items.GetConfig((GameEnum.propsType)headIcon).GetHeadIcon() ?? "avatar_1");
        _frame.Sprite = PictureNames.Find(frame == PlainFrame && !inMap ? "avatar_ring" : frame);
    }
}
