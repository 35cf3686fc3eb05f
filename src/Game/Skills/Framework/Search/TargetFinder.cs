using System.Numerics;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;
using Skyline.Units.Stats;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Framework.Search;

/// <summary>
/// Finds one enemy by how far ahead and how far to the side it is, and keeps it as long as it will do. Skills use <see cref="UnitSearcher"/> instead.
/// </summary>
public sealed class TargetFinder(
    IUnit unit, Vector2 forwardRange, bool forwardOnly, bool onlyGrounded, bool isRangeSkill, IUnitCondition? unitCondition) : IUnitFinder
{
    private const float RangeSkillSideDistance = 1000f;

    private IUnit? _target;

    public IUnit? Target
    {
        get => HasTarget ? _target : null;
        set => _target = value;
    }

    /// <summary>Looks for another target if the last one is no longer good.</summary>
    public bool HasTarget => IsTargetValid(_target) || (_target = Find()) is not null;

    public IUnit? Find() => FindInRange(isFacing: true) ?? (forwardOnly ? null : FindInRange(isFacing: false));

    public IReadOnlyList<IUnit> FindAll() => throw new NotImplementedException("This finder knows one target only.");

    public bool IsTargetValid(IUnit? target) =>
        target is not null
        && unitCondition?.IsPassed(target) != false
        && (!onlyGrounded || target.State.IsOnGround)
        && !UnitUtils.HasAttribute(target, UnitAttributesUtility.Dead);

    private IUnit? FindInRange(bool isFacing)
    {
        var sideLimit = isRangeSkill ? RangeSkillSideDistance : unit.Stats.GetStaticStat(StaticStatsUtility.HIT_Z_RANGE);
        IUnit? best = null;
        var least = float.MaxValue;
        foreach (var enemy in UnitUtils.GetAliveTargets(unit))
        {
            if (!IsTargetValid(enemy) || UnitUtils.IsFacingToTarget(unit, enemy.Body.Transform) != isFacing)
            {
                continue;
            }

            var (ahead, aside) = (UnitUtils.GetForwardDistance(unit, enemy), UnitUtils.GetSideDistance(unit, enemy));
            var distance = isRangeSkill ? aside : ahead;
            if (forwardRange.IsBetween(ahead) && aside < sideLimit && distance < least)
            {
                best = enemy;
                least = distance;
            }
        }

        return best;
    }
}
