/// <summary>Holds the data of each festival, by the id of its switch.</summary>
public sealed class FestivalDataMan
{
    readonly Dictionary<int, FestivalData> _festivals = Enumerable
        .Range((int)GameEnum.switchType.Thanksgiving, GameEnum.switchType.Festival9 - GameEnum.switchType.Thanksgiving + 1)
        .ToDictionary(id => id, _ => new FestivalData());

    public FestivalData? GetFestivalData(int id) => _festivals.GetValueOrDefault(id);
}
