using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Movement.Anchors;

/// <summary>What one kind of unit can zip to.</summary>
public interface IUnitWebInteractionConfig
{
    UnitId UnitId { get; }

    IReadOnlyList<WebHandleType> AvailableHandleTypes { get; }
}
