namespace ZintaroTools;

/// <summary>The places of the editor's window, in points. They follow its size, down to <see cref="Least"/>.</summary>
/// <remarks>
/// <code>
///   Commands
///   Keys
///   Palette | Layers | Board | Details
///           | Settings       | Sections
///   Status
/// </code>
/// </remarks>
public sealed class EditorLayout : Singleton<EditorLayout>
{
    public static readonly Color BoardGround = Color.Hex("#141226");

    const float CommandsHeight = 48, LineHeight = 27, Seam = 1;

    public static (int Width, int Height) Least => (1280, 720);

    /// <summary>Whether <see cref="Sections"/> takes the lower part of <see cref="Details"/>.</summary>
    public bool ShowsSections { get; set; }

    public GuiBox Commands => new(0, 0, Width, CommandsHeight);

    /// <summary>The strip that lists the mouse's actions and the keys.</summary>
    public GuiBox Keys => new(0, Commands.Bottom, Width, LineHeight);

    public GuiBox Status => new(0, Height - LineHeight, Width, LineHeight);

    public GuiBox Palette => Between(0, Top, Grown(292, 372), Bottom);

    public GuiBox Layers => Between(Palette.Right + Seam, Top, Palette.Right + Grown(196, 228), Settings.Y - Seam);

    /// <summary>The level's own numbers and targets. Its top is where the lowest row of the board ends.</summary>
    public GuiBox Settings => Between(Palette.Right + Seam, Bottom - Grown(180, 240), DetailsLeft - Seam, Bottom);

    public GuiBox Details => Between(DetailsLeft, Top, Width, ShowsSections ? Sections.Y - Seam : Bottom);

    /// <summary>The screens of a tall level.</summary>
    public GuiBox Sections => Between(DetailsLeft, Settings.Y, Width, Bottom);

    /// <summary>What no panel covers.</summary>
    public GuiBox Board => Between(Layers.Right, Top, DetailsLeft, Settings.Y);

    /// <summary><see cref="Board"/> as the camera and the pointer count: in pixels from the bottom left corner.</summary>
    public Rect BoardPixels => new Rect(Board.X, Height - Board.Bottom, Board.Right, Height - Board.Y) / (1 / Scale);

    static float Scale => World.Current.Device.Window.Scale;

    static float Width => World.Current.Drawing.Screen.X / Scale;

    static float Height => World.Current.Drawing.Screen.Y / Scale;

    float Top => Keys.Bottom + Seam;

    float Bottom => Status.Y - Seam;

    static float DetailsLeft => Width - Grown(320, 392);

    static GuiBox Between(float left, float top, float right, float bottom) => new(left, top, right - left, bottom - top);

    /// <summary>A measure between that of the least window and that of the usual one.</summary>
    static float Grown(float least, float usual)
    {
        var (across, down) = (Width - Least.Width, Height - Least.Height);
        var share = Math.Min(across / (Workbench.EditorSize.Width - Least.Width), down / (Workbench.EditorSize.Height - Least.Height));
        return MathF.Round(float.Lerp(least, usual, Math.Clamp(share, 0, 1)));
    }
}
