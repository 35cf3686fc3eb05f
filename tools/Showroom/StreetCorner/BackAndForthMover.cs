/*
 * Walks its object towards one end point and swaps the target on coming within 0.5 of it, measured
 * without height, starting with the second point.
 */
using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Showroom.StreetCorner;

/// <summary>Moves back and forth between two points.</summary>
internal sealed class BackAndForthMover(Vector3 from, Vector3 to, float speed, Animator? animator = null) : Component
{
    private const float TurnSpeed = 240f;

    private bool _isReturning;

    protected override void OnFrame()
    {
        var seconds = Runtime.Clock.FrameTime;
        var offset = ((_isReturning ? from : to) - Object.Position).Flat();
        if (offset.Length() < 0.5f)
        {
            _isReturning = !_isReturning;
            return;
        }

        // It walks along its current forward while still turning, so it reverses in a curve, not
        // on the spot.
        Object.Rotation = Maths.RotateTowards(Object.Rotation, Maths.LookRotation(offset), TurnSpeed * seconds);
        Object.Position += Object.Forward * (speed * seconds);
        animator?.SetFloat("MovementSpeed", 0.3f);
    }
}
