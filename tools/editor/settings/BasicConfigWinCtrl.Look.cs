namespace ZintaroTools;

/// <content>Five columns in the strip below the board. Where there is room, they say what their numbers mean.</content>
public sealed partial class BasicConfigWinCtrl
{
    const int RedJewel = 10;
    const float SlotSize = 36, JewelSize = IDebugGui.LineHeight, LabelWidth = 54, SizeLabelWidth = 64;
    const float ShortField = 47, MiddleField = 50, LongField = 74, NameWidth = 150, MeaningWidth = 56;

    /// <summary>From this width on, names and meanings are shown.</summary>
    const float Roomy = 900;

    protected override void OnGui(IDebugGui gui)
    {
        using var panel = gui.Panel("Settings", EditorLayout.Instance.Settings);
        using var disabled = gui.Disabled(_level is null);
        var isRoomy = gui.Room >= Roomy;
        var (name, meaning) = isRoomy ? (NameWidth, MeaningWidth) : (0, 0);
        (string Title, float Width, Action Draw)[] columns =
        [
            ("Targets", SlotSize + IDebugGui.Gap + MiddleField + name, () => DrawTargets(gui, isRoomy)),
            ("Moves", LabelWidth + MiddleField + meaning, () => DrawMoves(gui, isRoomy)),
            ("Score", LabelWidth + LongField, () => DrawScores(gui)),
            ("Colours", 2 * (JewelSize + ShortField) + 3 * IDebugGui.Gap, () => DrawColors(gui)),
            ("Board", SizeLabelWidth + ShortField, () => DrawSize(gui)),
        ];

        var between = MathF.Floor((gui.Room - columns.Sum(column => column.Width)) / (columns.Length - 1));
        Across(i => gui.Heading(columns[i].Title));
        Across(i =>
        {
            using var group = gui.Group(columns[i].Title);
            columns[i].Draw();
        });

        void Across(Action<int> draw)
        {
            for (var i = 0; i < columns.Length; i++)
            {
                if (i > 0)
                    gui.Beside(columns[..i].Sum(column => column.Width + between));
                draw(i);
            }
        }
    }

    void DrawTargets(IDebugGui gui, bool withNames)
    {
        const string howTo = "Pick a target in the palette, then click a slot.";
        var holdsTarget = TargetOf(LevelTool.Instance?.curSelectedId ?? -1) is not null;
        Action[] onTarget = [OnTarget1, OnTarget2, OnTarget3];
        for (var slot = 0; slot < Slots; slot++)
        {
            var (isEmpty, name) = (targetId[slot] == TARGET_NONE_ID, TargetOf(targetId[slot])?.name ?? $"No. {targetId[slot]}");
            var badge = targetInput[slot].IsFaulty ? "?" : isEmpty ? "+" : "";
            var click = gui.PictureButton($"Target {slot + 1}", _targetImages[slot], SlotSize, selected: holdsTarget, badge);
            gui.Tip($"{name}. {howTo}");
            if (click == GuiClick.Left && holdsTarget)
                onTarget[slot]();
            else if (click == GuiClick.Left)
                MsgBoxManager.instance.OpenMsgBox($"{howTo}\n\"No target\" empties it.");

            gui.Beside();
            using (gui.Disabled(isEmpty || targetId[slot] == Sewage))
                if (targetInput[slot].DrawBare(gui, MiddleField))
                    WriteTargets();
            if (!withNames)
                continue;
            gui.Beside();
            gui.Label(name, targetInput[slot].IsFaulty ? GuiTone.Bad : GuiTone.Quiet);
        }
    }

    void DrawMoves(IDebugGui gui, bool withMeaning)
    {
        foreach (var input in new[] { Numbers.easyMovesInput, Numbers.normalMovesInput, Numbers.hardMovesInput })
        {
            DrawNumber(gui, input, MiddleField);
            if (!withMeaning)
                continue;
            gui.Beside();
            gui.Label(input.Meaning(input.Value), GuiTone.Quiet);
        }
    }

    void DrawScores(IDebugGui gui)
    {
        DrawNumber(gui, Numbers.score2StarInput, LongField);
        DrawNumber(gui, Numbers.score3StarInput, LongField);
        if (gui.Button("More settings", LabelWidth + LongField))
            OnDetail();
        gui.Tip("The difficulty of the level, and more");
    }

    void DrawColors(IDebugGui gui)
    {
        foreach (var (color, weight) in probabilityOfJewelInputArray.Index())
        {
            if (color % 2 == 1)
                gui.Beside();
            gui.Picture(EditorIcons.Of(RedJewel + color), JewelSize);
            gui.Beside();
            if (weight.DrawBare(gui, ShortField))
                weight.Write(basicConfig);
        }

        if (Numbers.jewelTypesInput.Draw(gui, 2 * JewelSize + ShortField + 3 * IDebugGui.Gap, ShortField))
            Numbers.jewelTypesInput.Write(basicConfig);
    }

    void DrawSize(IDebugGui gui)
    {
        colInput.Draw(gui, SizeLabelWidth, ShortField);
        rowInput.Draw(gui, SizeLabelWidth, ShortField);
        using var disabled = gui.Disabled(colInput.IsFaulty || rowInput.IsFaulty || TypedSize == (col, row));
        if (gui.Button("Resize", SizeLabelWidth + ShortField))
            OnOK();
        gui.Tip("Begin the board anew in the size that is typed above");
    }

    void DrawNumber(IDebugGui gui, FormField<N_LevBaseConfig> input, float width)
    {
        if (input.Draw(gui, LabelWidth, width))
            input.Write(basicConfig);
    }
}
