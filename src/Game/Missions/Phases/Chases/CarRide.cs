using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Units;
using Skyline.World.Cars;

namespace Skyline.Missions.Phases.Chases;

/// <summary>Carries a hero along with a car: on its roof, then behind it. A restart may destroy the car under him.</summary>
internal sealed class CarRide(IUnit player, ICar car)
{
    /// <summary>How far the tip of the hero's forward direction moves in a second.</summary>
    private const float TurnSpeed = 2f;

    private Vector3 Forward => car.State.RaycastAnchor.Forward;

    private static float FrameTime => Runtime.Current.Clock.FrameTime;

    public IEnumerator TurnPlayerToCarForward(float duration)
    {
        var start = player.Body.Forward.Flat();
        var offset = player.Body.Position - car.Handle!.Position;
        for (var time = 0f; time < duration && car.IsExist; time += FrameTime)
        {
            var t = time / duration;

            // A hero who still held the zip button has already leapt off the roof, and is drawn back.
            Place(car.Handle!.Position + offset * (1f - t));
            player.Body.Transform!.Rotation = Quaternion.Slerp(Maths.LookRotation(start), Maths.LookRotation(Forward), t);
            yield return null;
        }
    }

    /// <summary>Jumps from the roof to the road behind the car, and stays there until stopped.</summary>
    public IEnumerator ControlPlayerPosition(float jumpDuration, float jumpHeight, float distance)
    {
        for (var time = 0f; car.IsExist; time += FrameTime)
        {
            var t = time < jumpDuration ? time / jumpDuration : 1f;
            var behind = (car.State.RaycastAnchor.Position - Forward * distance).WithY(car.State.Position.Y);
            Place(Vector3.Lerp(car.Handle!.Position, behind, t) + Maths.Up * (4f * t * (1f - t) * jumpHeight));
            player.Body.Forward = Maths.MoveTowards(player.Body.Forward, Forward, TurnSpeed * FrameTime).Normalized();
            yield return null;
        }
    }

    private void Place(Vector3 position)
    {
        UnitUtils.ResetWalkingSurface(player);
        player.Body.Transform!.Position = position;
    }
}
