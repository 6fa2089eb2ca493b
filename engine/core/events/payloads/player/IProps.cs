namespace VoZurovaRevevo.Core;

/// <summary>The player's record of a booster, as far as the engine knows it. The requests of a booster's icon carry one.</summary>
public interface IProps
{
    GameEnum.propsType propsType { get; }
}
