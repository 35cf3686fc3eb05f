using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Movement.Anchors;

/// <inheritdoc cref="IUnitWebInteractionConfig"/>
public sealed class UnitWebInteractionConfig : IUnitWebInteractionConfig
{
    public UnitId UnitId { get; init; } = new("");

    public IReadOnlyList<WebHandleType> AvailableHandleTypes { get; init; } = [];
}
