using System.Collections;
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Combat.Rushes;

/// <summary>Flies a unit through a leap: up, a pause at the top, then down onto a growing marker under its target.</summary>
public sealed class MagicJumpController : UnitComponent
{
    private const float AboveTheFloor = 0.02f;

    private readonly CoroutineContainer _routine = new();
    private IUnit? _target;
    private Vector3 _wayPoint;
    private LandingPoint _landing = null!;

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
        _landing = new LandingPoint(Unit, data.MaxHeight);
        _routine.Start(Fly(data, duration));
    }

    public void StopJump() => _routine.Stop();

    public void SetJumpTarget(IUnit? target) => _target = target;

    protected override void OnLateFrame()
    {
        if (_routine.IsPlaying)
        {
            // Whatever stands in between doesn't hold him up, or he would be put beside his target as he lands.
            Object.Position = Maths.MoveTowards(Object.Position, _wayPoint, Speed * Runtime.Clock.FrameTime);

            // After the body, which carries the marker along.
            AimObject.SetPositionAndRotation(_landing.Position + Maths.Up * AboveTheFloor, Quaternion.Identity);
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
                    _wayPoint = Vector3.Lerp(top, _landing.Position, Maths.InverseLerp(0f, data.LandAnimationFactor, progress - diveStart));
                }

                AimObject.IsActive = progress >= data.ShowAimDelay;
                AimInnerObject.LocalScale = new Vector3(Maths.InverseLerp(data.ShowAimDelay, 1f, progress));
                yield return null;
            }

            Object.Position = _landing.Position;
        }
        finally
        {
            AimObject.IsActive = false;
        }
    }

    private void FollowTarget()
    {
        if (_target is { IsExist: true, Body: var body })
        {
            _landing.TryFollow(body, body.Position + body.HorizontalVelocity * Runtime.Clock.FrameTime);
        }
    }
}
