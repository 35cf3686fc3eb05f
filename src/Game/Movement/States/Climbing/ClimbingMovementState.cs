using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Skills.Traversal.Climbing;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Diagnostics;
using Skyline.Utilities.Geometry;

namespace Skyline.Movement.States.Climbing;

/// <summary>Crawls over a wall as over a floor: the body's up axis is the wall's normal.</summary>
public sealed class ClimbingMovementState : AbstractMovementState
{
    private const float SpeedScale = 0.2f;
    private const float RestAttachDuration = 1f;
    private const float LookDistance = 4f;
    private const float LowestStep = 0.01f;
    private const float StepPull = 1.1f;
    private const float SteepestRoof = 30f;

    /// <summary>How far ahead the probe for the surface behind an edge starts, in body radii.</summary>
    private const float ProbeReach = 4f;

    private static readonly Limb[] RestOrder = [Limb.LeftFoot, Limb.LeftHand, Limb.RightFoot, Limb.RightHand];

    private readonly ClimbMoveStateSettings _settings;
    private readonly WallGrip _grip;
    private bool _isResting;

    public ClimbingMovementState(IUnit unit, ClimbMoveStateSettings settings) : base(unit)
    {
        _settings = settings;
        _grip = new WallGrip(
            unit, settings.AttachEvents, settings.FreeEvents, settings.IkPower, settings.AttachDuration, settings.FreeDuration);
        AddSkill(settings.ClimbOnRoofSkill);
        AddSkill(settings.ClimbOnSurfaceSkill);
    }

    public bool IsAvailable() => !Unit.CombatManager.ReactionManager.HasActive && !HasActiveSkills && Unit.CanMove && State.IsClimbing;

    public override void Enter()
    {
        UnitUtils.ResetWalkingSurface(Unit);
        Body.Gravity = false;
        _isResting = false;
        SetClimbingPose(true);
        Animator.RegisterAnimatorEvent(_grip.HandleAnimatorEvent);
    }

    public override void Exit()
    {
        Animator.UnregisterAnimatorEvent(_grip.HandleAnimatorEvent);

        // An edge skill has taken the body over by now, and would lose its pose and fall.
        if (!State.IsClimbing || !HasActiveSkills)
        {
            Body.Gravity = true;
            SetClimbingPose(false);
            Animator.IK?.FreeAllPositions();
        }
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        Animator.ClimbSpeed = MathF.Min(speed, 1f);
        var wasResting = _isResting;
        _isResting = speed == 0f;
        if (!_isResting)
        {
            Body.Velocity = GetClimbVelocity(speed * SpeedScale, lookDirection.ToVector3());
            Body.ApplyVelocity(FrameTime);
        }
        else if (!wasResting)
        {
            // Only once: a blend that starts anew in every frame gets nowhere.
            foreach (var limb in RestOrder)
            {
                _grip.AttachBonePosition(limb, RestAttachDuration);
            }
        }
    }

    private void SetClimbingPose(bool isClimbing)
    {
        Animator.IsClimbing = isClimbing;
        Animator.IK?.Enable = isClimbing;
        Animator.IK?.LookDirection.SetWeight(0f);
    }

    private Vector3 GetClimbVelocity(float speed, Vector3 direction)
    {
        if (!Unit.Detector.HasWallUnderBody(out var wall, forwardOffset: 0f))
        {
            Attributes.TryRemove(UnitAttributesUtility.FacingToWall);
            return StopClimbing("not found wall under body");
        }

        Attributes.TryApply(UnitAttributesUtility.FacingToWall);
        var body = Body.Transform!;
        var alongWall = Vector3.Transform(direction, Maths.FromToRotation(wall.Normal, -Maths.Up));
        Animator.IK?.LookDirection.SetPosition(Body.Position + alongWall * LookDistance);
        var pull = -Vector3.Distance(Body.Position, wall.Point);
        if (Unit.Detector.HasEdgeForwardWhileClimbing(out var ahead))
        {
            var step = Vector3.Dot(ahead.Point - wall.Point, wall.Normal);
            if (MathF.Abs(step) > _settings.MaxClimbEdgeHeight && MathF.Abs(step) > LowestStep)
            {
                return StopClimbing($"high edge {step}, {wall.Object.Name}");
            }

            pull = MathF.Abs(step) > LowestStep ? StepPull * step : pull;
        }
        else if (Unit.Detector.HasWallForwardClimbing(out var obstacle))
        {
            return StopClimbing($"wall forward {obstacle.Object.Name}");
        }
        else if (HasSurfaceBehindEdge(wall, out var surface))
        {
            if (Maths.Angle(Maths.Up, surface.Normal) <= SteepestRoof)
            {
                StartClimbingOnRoof(surface);
            }
            else
            {
                StartClimbingOnSurface(surface);
            }
        }

        if (!alongWall.IsZero())
        {
            var angle = Stats.RotateClimbAcceleration * FrameTime;
            body.Rotation = Maths.RotateTowards(body.Rotation, Maths.LookRotation(alongWall, wall.Normal), angle);
        }

        return wall.Normal * pull + Body.Forward * speed;
    }

    /// <summary>Casts back from beyond the edge, because a ray into the wall's plane runs parallel to a flat roof.</summary>
    private bool HasSurfaceBehindEdge(in CastHit wall, out CastHit surface)
    {
        var origin = wall.Point + (Body.Forward * ProbeReach - wall.Normal) * Body.Radius;
        return Unit.Detector.HasSurface(out surface, origin - Body.Position, -Body.Forward, (ProbeReach + 1f) * Body.Radius);
    }

    private void StartClimbingOnRoof(in CastHit surface)
    {
        if (_settings.ClimbOnRoofSkill is { } skill)
        {
            skill.EdgePosition = surface.Point + Maths.Project(Body.Position - surface.Point, Body.Transform!.Up);
            skill.FloorHit = surface;
            Skills.Use(skill);
        }
    }

    private void StartClimbingOnSurface(in CastHit surface)
    {
        if (_settings.ClimbOnSurfaceSkill is { } skill)
        {
            skill.FloorHit = surface;
            skill.AttachEvents = _settings.AttachEvents;
            skill.FreeEvents = _settings.FreeEvents;
            Skills.Use(skill);
        }
    }

    private Vector3 StopClimbing(string reason)
    {
        DevLogs.Log($"Stop climb reason: {reason}");
        Attributes.TryRemove(UnitAttributesUtility.Climbing);
        return Vector3.Zero;
    }
}
