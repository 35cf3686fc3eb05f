namespace Skyline.Combat.Handlers;

/// <summary>The damage handlers of every unit, in order.</summary>
public sealed class UnitDamageHandlersConfig
{
    public List<AbstractDamageHandlerBuilder> Handlers { get; init; } = [];
}
