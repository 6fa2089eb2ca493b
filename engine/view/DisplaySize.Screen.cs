using System.Numerics;

namespace VoZurovaRevevo.Triple;

/// <content>The shape of the screen, and what the bands leave of it.</content>
public sealed partial class DisplaySize
{
    /// <summary>By how much the lower band hides more of a board that is shown in parts.</summary>
    const float BOTTOMGRID_OFFSET_MulDisplay_Pencent = 0.0125f;

    /// <summary>The clip reaches so far into the bands, or beyond the screen when nothing is clipped.</summary>
    const float ClipRoom = 0.008f;

    /// <summary>Screens that are wider for their height are those of tablets, where the board leaves more room around it.</summary>
    const float TabletShape = 1.35f, TabletRoom = 1.15f;

    const float Depth = -9;

    /// <summary>The screen that the bands are drawn for. The level editor tries its levels out on the same.</summary>
    static readonly Vector2 Design = new(900, 1600);

    Vector2 _screen;
    float screenHDiveW, HDivW;
    float _top, _bottom;
    float _topGirdPercent, _bottomGirdPercent;

    /// <summary>The parts of the screen's height that the header and the footer take.</summary>
    public float topGirdPercent { get; set; }

    /// <inheritdoc cref="topGirdPercent"/>
    public float bottomGirdPercent { get; set; }

    /// <summary>The part of the screen's width that stays free on either side.</summary>
    public float horizontalGirdPercent { get; set; }

    /// <summary>The camera that looks at the board.</summary>
    public Camera uiCamera { get; set; } = null!;

    /// <summary>Whether header and footer grow with the width of the screen, and so take less of the height of a narrow one.</summary>
    public bool bandsFollowWidth { get; set; } = true;

    /// <summary>Whether the level editor tries a level out, on a screen of its own.</summary>
    public bool test { get; set; }

    /// <summary>The part of the screen, from its lower edge, in which a board is seen that is shown in parts.</summary>
    public (float Bottom, float Top) Window { get; private set; } = (-ClipRoom, 1 + ClipRoom);

    /// <summary>The cells of that board which are to be seen; null when the whole board is.</summary>
    public Rect? Part => _last is { Kind: not FitKind.Whole, Board: var board }
        ? new Rect(board.x - 0.5f, board.y - 0.5f, board.xMax - 0.5f, board.yMax - 0.5f)
        : null;

    public void SetNormalDisplayMat() => SetDisplayMat(1, 0);

    public void SetMulDisplayMat()
    {
        _bottomGirdPercent += BOTTOMGRID_OFFSET_MulDisplay_Pencent;
        SetDisplayMat(1 - _topGirdPercent, _bottomGirdPercent);
    }

    public void SetDisplayMat(float topPercent, float bottomPercent) => Window = (bottomPercent - ClipRoom, topPercent + ClipRoom);

    protected override void OnWake() => Measure();

    protected override void OnStep()
    {
        if (test || World.Drawing.Screen == _screen)
            return;
        Measure();
        FitAgain();
    }

    void Measure()
    {
        _screen = test ? Design : World.Drawing.Screen;
        screenHDiveW = _screen.Y / _screen.X;
        var share = bandsFollowWidth ? Math.Min(1, Design.Y / Design.X / screenHDiveW) : 1;
        (_top, _bottom) = (topGirdPercent * share, bottomGirdPercent * share);
        (_topGirdPercent, _bottomGirdPercent) = (_top, _bottom);
        HDivW = screenHDiveW * (1 - _top - _bottom) * (1 - 2 * horizontalGirdPercent);
    }

    void FitAgain()
    {
        if (_last is not { Board: var board, OffsetY: var offset } last)
            return;
        var (bottom, top) = ((int)board.y, (int)board.yMax - 1);
        if (last.Kind == FitKind.Whole)
            ChangeCameraSize(board, offset, keepX: true);
        else
            ChangeCameraSizeMulDisplay(bottom, top, (int)board.width, offset, keepX: true);
        if (last.Kind != FitKind.NextPart)
            return;
        _last = last;
        ToHeight(GetYMulDisplay(bottom) + offset);
    }

    /// <summary>The next size at which a cell takes a whole number of pixels, so that pictures and seams stay sharp.</summary>
    float ToWholePixels(float size)
    {
        const float rounding = 0.01f;
        var pixels = MathF.Floor(_screen.Y / (2 * size) + rounding);
        return pixels < 1 ? size : _screen.Y / (2 * pixels);
    }

    void ToHeight(float y) => Place(uiCamera.Position.X, y);

    /// <summary>Puts the camera where the edges of the cells lie between two pixels.</summary>
    void Place(float x, float y)
    {
        _currentY = y;
        var pixels = _screen.Y / (2 * _size);
        uiCamera.Position = new Vector3(Snapped(x, _screen.X), Snapped(y, _screen.Y), Depth);

        float Snapped(float at, float side) => (MathF.Round((at + 0.5f) * pixels - side / 2) + side / 2) / pixels - 0.5f;
    }
}
