/*
 * Works in two steps: OnEnter turns the stick into a world direction with the camera as it stands
 * then, and OnUpdate turns the unit that way and waits for the end of the frame. Later stick or
 * camera moves do not count.
 */
using System.Collections;
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Units;
using Skyline.Utilities.Geometry;

namespace Skyline.Skills.Graph.Nodes.UnitMotion;

/// <summary>Faces where the stick points as seen from the camera; with the stick at rest, straight on.</summary>
public sealed class TurnToJoystickTaskNode : UnitTaskNode
{
    private Vector2 _worldInputDirection;

    public required Vector2SharedVariable Stick { get; init; }

    public override bool Instant => false;

    public override IEnumerator OnUpdate()
    {
        if (Unit.Value is null)
        {
            yield break;
        }

        var direction = _worldInputDirection.IsZero() ? Actor.Body.Forward.Flat() : _worldInputDirection.ToVector3();
        UnitUtils.ResetSkinLookDirection(Actor);
        // LookAtTarget takes a point, so the direction is added to the body's position.
        Actor.Movement.LookAtTarget(Actor.Body.Position + direction.Normalized(), ignoreState: true);
        yield return Wait.EndOfFrame;
    }

    protected override void OnEnter()
    {
        // Flattened to X and Z and scaled back to length 1, so the camera's pitch does not shorten
        // it.
        var forward = Vector3.Transform(Maths.Forward, Runtime.Current.Cameras.Output.Rotation);
        _worldInputDirection = CameraUtility.ConvertToCameraDirection(Stick.Value, new Vector2(forward.X, forward.Z).Normalized());
    }
}
