namespace ZintaroTools;

/// <summary>A panel that shows colours as jewels in slots. Orange is none of them.</summary>
public abstract class ColorSlotsForm<T> : ElementForm<T> where T : ItemConfBase, new()
{
    const int RedJewel = 10, YellowJewel = RedJewel + (int)jewelColor.yellow;

    protected override string[] eventList => [EventNames.SELECT_ITEM_IN_SELWIN];

    public int GetIdByColor(jewelColor color) => color is >= jewelColor.red and <= jewelColor.yellow ? RedJewel + (int)color : Empty;

    public jewelColor GetColorById(int id) => id is >= RedJewel and <= YellowJewel ? (jewelColor)(id - RedJewel) : jewelColor.NONE;
}
