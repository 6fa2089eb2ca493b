/// <summary>Every target has its icon and the pictures that fly to it, even those that no level asks for yet.</summary>
public sealed class TargetPicturesRule : IContentRule
{
    static readonly TargetType[] Targets = [.. Enum.GetValues<TargetType>().Where(static type => type != TargetType.None)];

    public IEnumerable<Fault> Check(ContentSources sources) => Targets
        .Select(static type => TargetPictures.Icon(type))
        .Append(TargetPictures.Icon(TargetType.Dragon, TargetPictures.BeforeLevel))
        .Append(TargetPictures.Icon(TargetType.Leaves, TargetPictures.Clouds))
        .Append(TargetPictures.Icon(TargetType.Leaves, TargetPictures.CloudsAndLeaves))
        .Append(TargetPictures.Icon(TargetType.sewage, TargetPictures.Tanks))
        .Append(TargetPictures.Icon(TargetType.Fire, TargetPictures.Wildfires))
        .Append(TargetPictures.Icon(TargetType.Fire, TargetPictures.Blazes))
        .Concat(Enumerable.Range(0, (int)jewelColor.COUNT).Select(color => TargetPictures.Icon(TargetType.ColorCrate, GameEnumFunc.colorEnumToStr((jewelColor)color))))
        .Concat(Targets.SelectMany(Flying))
        .Where(key => !PictureNames.Has(key))
        .Select(key => $"no sheet in content/tables/EngineData/Pictures has '{key}', which the header asks for")
        .Concat(Targets.Where(FliesAsJewel).Select(type => $"'{type}' has no line in TargetPictures.FlyingIndex, so a red jewel would fly to it"))
        .Select(sentence => new Fault(nameof(TargetPicturesRule), 0, sentence));

    /// <summary>In each colour that it can have.</summary>
    static IEnumerable<string> Flying(TargetType type) => Enumerable.Range(0, (int)jewelColor.COUNT + 1)
        .Select(variant => TargetPictures.FlyingIndex(type.ToString(), variant)).OfType<int>().Distinct().Select(TargetPictures.Flying);

    /// <summary>Puzzles and eggs have flying objects of their own.</summary>
    static bool FliesAsJewel(TargetType type) => FlightPlan.Of(type).Kind is FlightKind.Picture or FlightKind.Dive
        && type is not (TargetType.Puzzle or TargetType.Dragon) && TargetPictures.FlyingIndex(type.ToString(), 0) == 0;
}
