using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.World.Districts;

namespace Skyline.Skills.Framework;

/// <summary>
/// Carries a unit to a target that may slip round a corner or up a house meanwhile. As nothing else moves the body, it ends at a wall.
/// </summary>
internal sealed class GuidedLeap(IUnit unit)
{
    /// <summary>Whether he is held up; he stays where he is then.</summary>
    public bool IsBlocked { get; set; }

    public void MoveTo(Vector3 position)
    {
        if (unit.Body.Transform is not { } body)
        {
            return;
        }

        // Down from a roof or stairs he comes over the edge: a straight way would lead through it.
        var (waist, step) = (unit.Body.ColliderCenter - body.Position, position - body.Position);
        var way = step.Y < 0f ? step.Flat() : step;
        IsBlocked |= !way.IsZero()
            && (unit.Detector.HasSurface(out _, waist, way, way.Length())
                || DistrictBarriers.AreBetween(unit.Body.ColliderCenter, unit.Body.ColliderCenter + way));
        if (IsBlocked)
        {
            return;
        }

        if (step.Y < 0f && unit.Detector.HasSurface(out var floor, waist + way, -Maths.Up, waist.Y - step.Y))
        {
            step.Y = MathF.Min(floor.Point.Y - body.Position.Y, 0f);
        }

        body.Position += step;
    }
}
