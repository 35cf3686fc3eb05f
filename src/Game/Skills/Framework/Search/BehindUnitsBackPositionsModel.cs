using System.Numerics;
using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>The positions behind all found targets.</summary>
public sealed class BehindUnitsBackPositionsModel : AbstractSkillPositionsProviderModel
{
    public override ISkillPositionsProvider Build(IUnit unit) => new BehindUnitsBackPositions(unit);

    private sealed class BehindUnitsBackPositions(IUnit unit) : ISkillPositionsProvider
    {
        public IEnumerable<Vector3> GetPosition(IReadOnlyList<IUnit?>? foundTargets) =>
            (foundTargets ?? []).OfType<IUnit>().Select(target => UnitUtils.GetBehindBackPosition(unit, target));
    }
}
