using System.Numerics;
using Skyline.Units.Conditions;

namespace Skyline.Skills.Framework.Search;

/// <summary>
/// Describes a search for units in a strip ahead of a unit or behind it. Nothing reads it: skills search by <see cref="SearchUnitConfig"/>.
/// </summary>
public sealed class UnitFindConfig
{
    public float RequiredEnergy { get; init; }

    public int MinCount { get; init; }

    public int MaxCount { get; init; }

    public IUnitCondition? UnitConditions { get; init; }

    public Vector2 SideRange { get; init; }

    public float ForwardBeginDistance { get; init; }

    public float ForwardDistance { get; init; }

    public bool SearchBackward { get; init; }

    public bool MustBeUnitBackward { get; init; }

    public bool AllowUnitsBetweenTarget { get; init; }

    public List<AbstractUnitSelectorCondition> Conditions { get; init; } = [];
}
