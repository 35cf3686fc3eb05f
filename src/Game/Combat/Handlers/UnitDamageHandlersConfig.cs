namespace Skyline.Combat.Handlers;

/// <summary>The links through which every victim takes its hits, in their order.</summary>
public sealed class UnitDamageHandlersConfig
{
    public List<AbstractDamageHandlerBuilder> Handlers { get; init; } = [];
}
