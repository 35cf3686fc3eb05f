/*
 * Returns the whole list if some pair's collider distance lies in the range, otherwise an empty
 * one; the base class handles null and empty input beforehand.
 */
using System.Numerics;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Framework.Search;

/// <summary>Accepts units of which two are so far apart.</summary>
public sealed class TargetsOnDistanceCondition : AbstractUnitSelectorCondition
{
    public Vector2 Distance { get; init; }

    protected override IReadOnlyList<IUnit> OnCheckCondition(IReadOnlyList<IUnit> units) =>
        units.Any(unit => units.Any(other => Distance.IsBetween(UnitUtils.DistanceBetweenColliders(unit, other)))) ? units : [];
}
