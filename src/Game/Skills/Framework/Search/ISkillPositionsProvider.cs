using System.Numerics;
using Skyline.Units;

namespace Skyline.Skills.Framework.Search;

/// <summary>Positions derived from found targets.</summary>
public interface ISkillPositionsProvider
{
    IEnumerable<Vector3> GetPosition(IReadOnlyList<IUnit?>? foundTargets);
}
