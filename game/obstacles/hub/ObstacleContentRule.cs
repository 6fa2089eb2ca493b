namespace VoZurovaRevevo.Triple;

/// <summary>Every obstacle of the catalogue has its template, and that has the pictures, clips, effects and sounds that it names.</summary>
/// <remarks>What an obstacle asks for only when it is hit fails the pair games.</remarks>
public sealed class ObstacleContentRule : IContentRule
{
    const string Catalogue = "GameData/ItemConfig.data";

    /// <summary>The records that a level can place and that are no jewel, ground, way or target.</summary>
    public static IEnumerable<N_ItemConfig> Obstacles => N_ItemConfigs.Instance.itemCofingDict.Values.Where(record =>
        record is { isAssetIsTemplate: true, dataType: not (itemDataType.drop or itemDataType.trans), itemType: not itemType.WIND_MILL }
        && (record.isBlock || !GameEnumFunc.IsJewel(record.itemType)));

    public IEnumerable<Fault> Check(ContentSources sources)
    {
        ItemConfigsLoader.Install();
        var ids = N_ItemConfigs.Instance.itemCofingDict.Keys.ToList();
        return Obstacles.DistinctBy(record => record.templateName).ToList()
            .SelectMany(Faults, (record, fault) => sources.InRow(Catalogue, ids.IndexOf(record.id), $"the template '{record.templateName}' {fault}"));
    }

    static List<string> Faults(N_ItemConfig record)
    {
        var world = World.Current;
        if (!world.Templates.Has(record.templateName))
            return ["does not exist"];

        // It is furnished asleep, for there is no board. A picture or sound that it lacks is logged, and that is a fault too.
        var shelf = new SceneObject("shelf") { Active = false };
        var made = SceneObject.From(world.Templates.Find(record.templateName), shelf)!;
        List<string> faults = [.. Lacks(made, record)];
        shelf.Destroy();
        return faults;
    }

    static IEnumerable<string> Lacks(SceneObject made, N_ItemConfig record)
    {
        var world = made.World;
        if (record.isBlock && made.Get<Block>() is null)
            yield return "is no obstacle";
        foreach (var player in made.GetAllBelow<StatePlayer>(alsoSleeping: true))
            foreach (var state in (player.Table ?? []).Where(state => !world.Clips.Has(state) && !world.Clips.Has($"{player.Family}/{state}")))
                yield return $"has no clip '{state}'";
        foreach (var crate in made.GetAllBelow<EleCrate>(alsoSleeping: true))
        {
            foreach (var effect in crate.hitEffName.Where(key => key.Length > 0 && !world.Templates.Has(key)))
                yield return $"has no effect '{effect}'";
            if (crate.GetType() == typeof(EleCrate) && (crate.HitSound is null || crate.CrackSound is null))
                yield return "lacks the sound of a hit or of the break";
        }
    }
}
