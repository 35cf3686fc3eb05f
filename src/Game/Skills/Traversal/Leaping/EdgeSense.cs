using Skyline.Engine.Core.Numerics;
using Skyline.Movement;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Leaping;

/// <summary>Tells runners where to leap off.</summary>
internal static class EdgeSense
{
    /// <summary>Metres above the feet: below a rail's top, above what is stepped over.</summary>
    private const float RailHeight = 0.7f;

    /// <summary>Whether the ground ends so many metres ahead. Behind a rail it doesn't matter.</summary>
    public static bool IsAtEdge(IUnit unit, float distance)
    {
        var layers = (ILayersConfig)unit.Movement.Settings;
        var waist = unit.Body.Position + Maths.Up * RailHeight;
        return !unit.Detector.HasEdgeForwardWhileClimbing(out _, distance)
            && !unit.Detector.HasRayHit(new Ray(waist, unit.Body.Forward), distance, layers.CollisionLayer)

            // A beam through which climbers pass is no wall, but it carries him.
            && !unit.Detector.HasRayHit(new Ray(waist + unit.Body.Forward * distance, -Maths.Up), 2f * RailHeight, layers.WalkableLayer);
    }
}
