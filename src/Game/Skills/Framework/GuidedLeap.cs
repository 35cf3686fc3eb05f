using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;

namespace Skyline.Skills.Framework;

/// <summary>
/// Carries a unit to a target that may slip round a corner or up a house meanwhile. As nothing else moves the body, it ends at a wall.
/// </summary>
internal sealed class GuidedLeap(IUnit unit)
{
    public bool IsBlocked { get; private set; }

    public void MoveTo(Vector3 position)
    {
        if (unit.Body.Transform is not { } body)
        {
            return;
        }

        var step = position - body.Position;
        IsBlocked |= !step.IsZero()
            && unit.Detector.HasSurface(out _, unit.Body.ColliderCenter - body.Position, step, step.Length());
        if (!IsBlocked)
        {
            body.Position = position;
        }
    }
}
