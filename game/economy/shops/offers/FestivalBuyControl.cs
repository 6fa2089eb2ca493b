using ZintaroEngine;

/// <summary>The window that sells the pass of a festival.</summary>
public sealed class FestivalBuyControl() : VipBuyControl(EventNames.EVENT_FESTIVAL_BUVIP)
{
    public const string Window = "festivalVipBuyDlg";

    /// <summary>The festival's row of the switch table. Without one nothing is bought.</summary>
    public SwitchFlatBuf? switchFlatBuf
    {
        get;
        set
        {
            field = value;
            (ActId, NameText.KeyString) = (value?.ActivityID ?? 0, value?.Name ?? NameText.KeyString);
        }
    }

    protected override string? Product => switchFlatBuf?.ConfFile;

    /// <summary>Opens the window above all others, unless it is open.</summary>
    public static void Open(SwitchFlatBuf festival)
    {
        var world = World.Current;
        if (world.Scenes.FindAny<FestivalBuyControl>() is null)
            PopupCreate.Instance.OpenPopup(world.Templates.Find(Window), ParentCanvasName: Canvases.Highest)?.Get<FestivalBuyControl>()?.switchFlatBuf = festival;
    }

    [Template(Window)]
    static void Furnish(SceneObject made)
    {
        var window = new WindowLayout(made);
        var control = new FestivalBuyControl();
        window.Title("IDS_PASS_TITLE");
        window.Head("header_festival_pass");
        var gains = window.Band();
        control.NameText = gains.Text("IDS_PASS_TITLE", 56);
        gains.Picture("chest_open", 130);
        gains.Text("IDS_PASS_REWARDS");

        // No table knows the price of a festival's pass.
        control.BuyButton = window.PriceButton("IDS_PASS_BUY", control.BuyClick);
        window.CloseButton();
        made.Add(control);
    }
}
