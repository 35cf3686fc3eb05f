using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Flies a unit through a leap: up, a pause at the top, then down onto a growing marker under its target.</summary>
public sealed class MagicJumpController : UnitComponent
{
    private const float AboveTheFloor = 0.02f;
    private const float GroundSearchDistance = 1.5f;

    private readonly CoroutineContainer _routine = new();
    private IUnit? _target;
    private Vector3 _wayPoint;
    private Vector3 _landingPoint;
    private float _startHeight;

    /// <summary>The marker; a child of the unit between leaps.</summary>
    public required SceneObject AimObject { get; init; }

    /// <summary>The part of the marker that grows until the landing.</summary>
    public required SceneObject AimInnerObject { get; init; }

    /// <summary>The body's top speed, in metres per second.</summary>
    public float Speed { get; init; } = 25f;

    /// <summary>Without a target the unit lands where it last saw one, or where it stood.</summary>
    public void Jump(IUnit? target, MagicJumpSkillModel data, float duration)
    {
        AimObject.IsActive = false;
        AimObject.LocalScale = data.AimScale;
        var renderers = new List<Renderer>();
        AimObject.CollectInChildren(renderers, includeInactive: true);
        renderers.ForEach(renderer => renderer.Values.Set("Tint", data.AimColor));

        _target = target;
        _wayPoint = Object.Position;
        _landingPoint = Object.Position + Maths.Up * AboveTheFloor;
        _startHeight = Object.Position.Y;
        _routine.Start(Fly(data, duration));
    }

    public void StopJump() => _routine.Stop();

    public void SetJumpTarget(IUnit? target) => _target = target;

    protected override void OnLateFrame()
    {
        if (_routine.IsPlaying)
        {
            Unit.Body.ForceMoveTo(Maths.MoveTowards(Object.Position, _wayPoint, Speed * Runtime.Clock.FrameTime));

            // After the body, which carries the marker along.
            AimObject.SetPositionAndRotation(_landingPoint, Quaternion.Identity);
        }
    }

    protected override void OnDisabled() => StopJump();

    private IEnumerator Fly(MagicJumpSkillModel data, float duration)
    {
        var (start, top) = (Object.Position, Object.Position + Maths.Up * data.MaxHeight);
        var diveStart = data.JumpAnimationFactor + data.InAirAnimationFactor;
        try
        {
            for (var time = 0f; time < duration; time += Runtime.Clock.FrameTime)
            {
                var progress = time / duration;
                if (progress <= diveStart)
                {
                    _wayPoint = Vector3.Lerp(start, top, Maths.InverseLerp(0f, data.JumpAnimationFactor, progress));
                    FollowTarget();
                }
                else
                {
                    _wayPoint = Vector3.Lerp(top, _landingPoint, Maths.InverseLerp(0f, data.LandAnimationFactor, progress - diveStart));
                }

                AimObject.IsActive = progress >= data.ShowAimDelay;
                AimInnerObject.LocalScale = new Vector3(Maths.InverseLerp(data.ShowAimDelay, 1f, progress));
                yield return null;
            }

            Object.Position = _landingPoint - Maths.Up * AboveTheFloor;
        }
        finally
        {
            AimObject.IsActive = false;
        }
    }

    /// <summary>
    /// The unit lands on whatever its target stands on, but lower than it started only where it can walk: nobody gets out of the canal.
    /// Below a target in the air it lands on the ground, or it would be left up there.
    /// </summary>
    private void FollowTarget()
    {
        if (_target is not { IsExist: true, Body: var body })
        {
            return;
        }

        var point = body.Position + body.HorizontalVelocity * Runtime.Clock.FrameTime;
        if ((body.IsGrounded && point.Y > _startHeight - AboveTheFloor) || Runtime.Navigation.TryFindNearest(
            body.IsGrounded ? point : point.WithY(_landingPoint.Y), GroundSearchDistance, NavAreas.All & ~NavAreas.SpawnZone, out point))
        {
            _landingPoint = point + Maths.Up * AboveTheFloor;
        }
    }
}
