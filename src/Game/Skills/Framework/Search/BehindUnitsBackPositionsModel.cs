/*
 * Turns found targets into positions behind them, skipping null entries and treating a null list
 * as empty. The sequence is lazy, so positions are worked out when it is enumerated, and again on
 * each further enumeration.
 */
using System.Numerics;
using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>The positions behind all found targets; for an enemy only where he gets away again.</summary>
public sealed class BehindUnitsBackPositionsModel : AbstractSkillPositionsProviderModel
{
    public override ISkillPositionsProvider Build(IUnit unit) => new BehindUnitsBackPositions(unit);

    private sealed class BehindUnitsBackPositions(IUnit unit) : ISkillPositionsProvider
    {
        public IEnumerable<Vector3> GetPosition(IReadOnlyList<IUnit?>? foundTargets) =>
            (foundTargets ?? []).OfType<IUnit>().Select(GetPosition);

        private Vector3 GetPosition(IUnit target)
        {
            var position = UnitUtils.GetBehindBackPosition(unit, target);
            if (unit.Team != UnitType.Enemy)
            {
                return position;
            }

            // An enemy gets the position held by a landing point made for this target alone, not
            // the raw one.
            var landing = new LandingPoint(unit);
            landing.TryFollow(target.Body, position);
            return landing.Position;
        }
    }
}
