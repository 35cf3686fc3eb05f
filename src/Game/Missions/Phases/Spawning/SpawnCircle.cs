using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Missions.Phases.Spawning;

/// <summary>A ring of a formation: its radius in metres and how many units a full ring holds.</summary>
public sealed record SpawnCircle(float CircleSchemeRadius, int MaxEnemyAmount)
{
    /// <summary>The offset from the centre at an angle in degrees. The random scatter is drawn even if it is not added.</summary>
    internal Vector3 OffsetAt(float angle, float minScatter, float maxScatter, bool addScatter)
    {
        var random = RandomServiceProvider.GetDefault();
        var scatter = random.InsideUnitCircle().Normalized().ToVector3() * random.Range(minScatter, maxScatter);
        var (sin, cos) = MathF.SinCos(angle * Maths.DegreesToRadians);
        return new Vector3(sin, 0f, cos) * CircleSchemeRadius + (addScatter ? scatter : Vector3.Zero);
    }
}
