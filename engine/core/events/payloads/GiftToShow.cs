namespace VoZurovaRevevo.Core;

/// <summary>Awards for the map's reward window. They are granted unless <paramref name="justShow"/> is set.</summary>
public readonly record struct GiftToShow(List<GameItemConf> items, GameEnum.OutputType source, Action? claimed, bool justShow) : IPayload<GiftToShow>
{
    public static GiftToShow? Read(object? param) =>
        param is object?[] and [List<GameItemConf> items, GameEnum.OutputType source, (null or Action) and var claimed, bool justShow]
            ? new(items, source, claimed as Action, justShow)
            : null;
}
