/// <summary>Tells the player something that has to be read before the game goes on.</summary>
public sealed class ErrorShowControl : Component
{
    public const string Window = "msgBoxdlg";

    public delegate void OkBtnOnClickDelegate();

    public LocalizationText titleText { get; set; } = null!;
    public LocalizationText msgText { get; set; } = null!;
    public LocalizationText okBtnText { get; set; } = null!;

    /// <summary>Called when the player has read it.</summary>
    public OkBtnOnClickDelegate? okBtnOnClickHander { get; set; }

    /// <summary>Fills the window with the texts of these keys; without one for the button that keeps its own.</summary>
    public void Set(string title, string msg, string? okStr = null, OkBtnOnClickDelegate? okOnClick = null)
    {
        titleText.KeyString = title;
        msgText.KeyString = msg;
        if (!string.IsNullOrEmpty(okStr))
            okBtnText.KeyString = okStr;
        okBtnOnClickHander = okOnClick;
    }

    public void OnOKBtnClick()
    {
        okBtnOnClickHander?.Invoke();
        Get<Popup>()?.Close();
    }

    /// <summary>A message that was only put on a canvas opens by itself.</summary>
    protected override void OnStart()
    {
        if (Get<Popup>() is { m_background: null, IsClosing: false } popup && Object.Parent is { } canvas)
            popup.Open(canvasName: canvas.Name);
    }

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        var message = made.Add<ErrorShowControl>();
        window.Hero();
        message.titleText = window.Title("IDS_MSGBOX_TITLE");
        message.msgText = window.Text("IDS_MSGBOX_TITLE", 48);
        message.okBtnText = window.Button("IDS_MSGBOX_OK", message.OnOKBtnClick).Text;
    }
}
