/// <summary>A player's face in its frame.</summary>
public sealed class HeadControl : Component
{
    public HeadFrameControl? frameControl { get; private set; }

    public int frameId { get; private set; } = -1;

    public SceneObject? Face => frameControl?.headIconImage?.Object;

    /// <summary>Degrees by which the face is turned in its frame.</summary>
    public float Tilt
    {
        get;
        set
        {
            field = value;
            Face?.LocalRotation = value;
        }
    }

    /// <summary>Adds one that shows nobody yet.</summary>
    /// <param name="size">The width of the frame.</param>
    public static HeadControl On(SceneObject parent, float size)
    {
        var made = new SceneObject("head", parent);
        made.Add<Frame>().Size = new Vector2(size);
        return made.Add<HeadControl>();
    }

    /// <summary>The id itself if it names a face, else the first face. A server may send any number.</summary>
    public static int FaceOrDefault(int id) =>
        (propsType)id is >= propsType.seasonHead1 and <= propsType.seasonHead4 or >= propsType.headIcon1 and <= propsType.headIcon5
            ? id
            : (int)propsType.headIcon1;

    /// <summary>The id itself if it names a frame, else the first frame.</summary>
    public static int FrameOrDefault(int id) =>
        (propsType)id is >= propsType.seasonHeadFrame1 and <= propsType.seasonHeadFrame4
            or >= propsType.headFrame1 and <= propsType.headFrame5
            ? id
            : (int)propsType.headFrame1;

    public void ShowPlayer(bool inMap) => Set(Qv_Account.Instance.playerInfo.headIconID, Qv_Account.Instance.playerInfo.headFrameID, inMap);

    /// <param name="inMap">Whether the frame points down at a level. It counts only when the frame changes.</param>
    public void Set(int headIcon, int headFrame, bool inMap)
    {
        var items = ConfigManager.Instance.propsConfigMan;
        if (FrameOrDefault(headFrame) is var wanted && wanted != frameId)
        {
            frameControl?.Object.Destroy();
            frameId = wanted;
            var frame = items.GetConfig((propsType)frameId);
            var path = inMap ? frame.GetHeadFrameMapTemplatePath() : frame.GetHeadFrameNormalTemplatePath();
            var template = string.IsNullOrEmpty(path) ? null : AssetLoader.LoadTemplate(path);
            frameControl = SceneObject.From(template, Object)?.Get<HeadFrameControl>();
            // Marks that others have put on the head stay in front.
            frameControl?.Object.ToFirst();
            Face?.LocalRotation = Tilt;
        }

        var face = items.GetConfig((propsType)FaceOrDefault(headIcon));
        frameControl?.Set(face.GetHeadIcon(), face.GetHeadIconBg());
    }
}
