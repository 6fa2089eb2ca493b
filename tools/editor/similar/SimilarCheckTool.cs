namespace ZintaroTools;

/// <summary>A button that logs how alike two levels are.</summary>
public sealed class SimilarCheckTool : Component
{
    const int ButtonWidth = 300, ButtonHeight = 200, Margin = 20;

    public int levelId1 { get; set; }

    public int levelId2 { get; set; }

    protected override void OnGui(IDebugGui gui)
    {
        using (gui.Area(nameof(SimilarCheckTool), 0, 0, ButtonWidth + Margin, ButtonHeight + Margin))
            if (gui.Button("Check", ButtonWidth, ButtonHeight) && levelId1 != 0 && levelId2 != 0)
                EventSystem.Instance.PushEvent(EventNames.EVENT_CHECK_SIMILAR, new[] { levelId1, levelId2 });
    }
}
