using System.Numerics;

/// <summary>A line of the more-stars list. It shows other levels whenever it scrolls back into sight.</summary>
public sealed class MoreStarLineControl : Component
{
    public const int Buttons = 4;
    public const float Height = 216;

    const float Pitch = 186;

    public MoreStarLevelBtnControl[] buttons { get; private set; } = [];

    public static void Furnish(SceneObject row) => row.Add<MoreStarLineControl>().buttons =
        [.. Enumerable.Range(0, Buttons).Select(i => MoreStarLevelBtnControl.On(row, new Vector2((i - (Buttons - 1) / 2f) * Pitch, 10)))];

    public void OnUpdateData(ListView list, MoreStarLineItemData data)
    {
        foreach (var (i, button) in buttons.Index())
        {
            var (level, star) = data.btnDatas.ElementAtOrDefault(i);
            button.Object.Active = false;
            if (level != 0)
                Set(i, level, star);
        }
    }

    public void Set(int index, int level, int star)
    {
        if (buttons.ElementAtOrDefault(index) is not { } button)
            return;
        button.Object.Active = true;
        button.SetInfo(star, level);
    }
}
