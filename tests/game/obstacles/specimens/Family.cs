namespace Zintaro.Tests;

/// <summary>What hit table, pair games and gallery must know of a family of obstacles. Each class in <c>families/</c> is found by itself.</summary>
/// <remarks>The gallery compiles these files too, so they use nothing of xunit.</remarks>
abstract class Family
{
    public static readonly IReadOnlyList<Family> All = [.. typeof(Family).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(Family)))
        .OrderBy(type => type.Name, StringComparer.Ordinal)
        .Select(type => (Family)Activator.CreateInstance(type)!)];

    public static readonly IReadOnlyList<Specimen> Kinds = [.. All.SelectMany(family => family.Specimens)];

    public abstract IEnumerable<Specimen> Specimens { get; }

    public static Specimen Kind(string name) => Kinds.Single(kind => kind.Name == name);

    /// <summary>How many of a target its obstacles on the board will still give; null when it has no say in that target.</summary>
    /// <remarks>Whenever the board is still, a target must have counted what the sum over all families has lost.</remarks>
    public virtual int? Stock(TargetType target) => null;

    /// <summary>What is wrong with its obstacles on a still board.</summary>
    public virtual IEnumerable<string> Faults(Level level) => [];

    /// <summary>Whether something of its own is meant to stay in sight although it is no piece and in no grid.</summary>
    public virtual bool Owns(SceneObject thing) => false;

    /// <summary>All that are on the board now.</summary>
    protected static List<T> Living<T>() where T : class => World.Current.Scenes.FindAll<T>();
}
