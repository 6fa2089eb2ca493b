/// <summary>Somebody as whom a player can log in to the <see cref="LocalSocialNetwork"/>. The cloud knows them by the same id.</summary>
public sealed record TestAccount(string Id, string Name, string Picture)
{
    public static readonly IReadOnlyList<TestAccount> All = [new("test1", "Mira", "avatar_2"), new("test2", "Tomo", "avatar_5")];
}
