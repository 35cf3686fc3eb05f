/*
 * Passes its configured attribute to whichever unit Apply receives and holds no per-unit state
 * itself.
 */
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>Gives a spawned unit an attribute.</summary>
public sealed record SetAttributeSpawnBehaviour(UnitAttribute UnitAttribute) : ISpawnBehaviour
{
    public void Apply(IUnit unit) => unit.State.Attributes.TryApply(UnitAttribute);
}
