using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Bodies;
using Skyline.Units.States;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.StateMachines;

namespace Skyline.Movement.States;

/// <summary>Base of all movement states, with ground and wall detection.</summary>
public abstract class AbstractMovementState(IUnit unit) : IBaseState
{
    /// <summary>A jump's first moment, in which the wall it left can't catch it again.</summary>
    private const float JumpingDelay = 0.1f;

    /// <summary>Degrees by which a wall has to lean away from lying flat.</summary>
    private const float FlattestWall = 10f;

    /// <summary>Metres between the feet and a ground that still carries them, such as a kerb's.</summary>
    private const float DeepestStep = 0.3f;

    private const float StepBackSpeed = 3f;

    private static readonly UnitAttribute[] WallMovementDisableAttributes =
        [UnitAttributesUtility.WallRunningDisabled, UnitAttributesUtility.WallHangingBlocked];

    private float _startWallRunDelay;

    protected IUnit Unit { get; } = unit;

    protected static float FrameTime => Runtime.Current.Clock.FrameTime;

    protected IUnitBody Body => Unit.Body;

    protected IUnitState State => Unit.State;

    protected IUnitAttributesState Attributes => Unit.State.Attributes;

    protected IUnitAnimator Animator => Unit.Animator;

    protected IActiveSkillsManager Skills => Unit.CombatManager.ActiveSkills;

    protected MovementStats Stats => Unit.Movement.Settings.Stats;

    protected ILayersConfig Layers => (ILayersConfig)Unit.Movement.Settings;

    protected bool HasActiveSkills => Skills.HasRunningSkill;

    public abstract void Enter();

    public abstract void Exit();

    public void OnUpdate() => Move(State.MoveDirection, State.LookDirection, State.MoveSpeed);

    public virtual void OnFixedUpdate()
    {
    }

    /// <summary>Applies the unit's movement requests for one frame.</summary>
    protected abstract void Move(Vector2 moveDirection, Vector2 lookDirection, float speed);

    protected static bool HasWalkableEnvironment(in CastHit ray) => ray.Object.Tag != WorldLayers.UnwalkableTag;

    /// <summary>A cutscene keeps its own camera, and so does a talk.</summary>
    protected void UseCamera(ICameraManager cameras, CameraType calm)
    {
        if (State.Control == UnitControl.Player)
        {
            cameras.SetCamera(State.InBattle.Value ? CameraType.Battle : calm);
        }
    }

    protected void StopAnimator()
    {
        Animator.MovementSpeed = 0f;
        Animator.MovementDirection = Vector2.Zero;
        Animator.TurnSpeed = 0f;
    }

    protected void AddSkill(ActiveSkillModel? skillModel)
    {
        if (skillModel is not null)
        {
            Skills.Add(skillModel);
        }
    }

    /// <summary>Lets the unit ride on what it stands on.</summary>
    protected void TrySetWalkingSurface()
    {
        var down = new Ray(Body.ColliderCenter, -Body.Transform!.Up);
        if (Unit.Detector.HasRayHit(down, Body.Height + Body.Radius, Layers.WalkableLayer, out var hit))
        {
            UnitUtils.SetWalkingSurface(Unit, hit.Object);
        }
    }

    /// <summary>
    /// For whoever rests, and would never notice that the ground under him has gone. Only the body is told: a real move would let others
    /// push him.
    /// </summary>
    protected bool HasLostGround()
    {
        var down = new Ray(Body.ColliderCenter, -Maths.Up);
        if (Unit.Detector.HasSphereHit(down, Body.Radius, Body.Height * 0.5f, Layers.WalkableLayer))
        {
            return false;
        }

        Body.Move(Vector3.Zero);
        return !Body.IsGrounded;
    }

    /// <summary>
    /// The body's round foot holds on to an edge until its middle is well past it: whoever comes to rest there steps back onto firm ground.
    /// </summary>
    protected void StepBackFromEdge()
    {
        var down = new Ray(Body.ColliderCenter, -Maths.Up);
        var reach = Body.Height * 0.5f + DeepestStep;
        if (!UnitUtils.IsPlayer(Unit)
            || !State.IsOnGround
            || Unit.Detector.HasRayHit(down, reach, Layers.WalkableLayer)
            || !Unit.Detector.HasSphereHit(down, Body.Radius, reach, Layers.WalkableLayer, out var edge))
        {
            return;
        }

        var inward = (edge.Point - Body.Position).Flat().Normalized();
        Body.Move((inward - Maths.Up) * (StepBackSpeed * FrameTime));
    }

    protected bool TryStartClimbing()
    {
        if (!Unit.Movement.Settings.EnableClimbing || !Unit.Detector.HasWallForward(out _))
        {
            Attributes.TryRemove(UnitAttributesUtility.FacingToWall);
            return false;
        }

        Attributes.TryApply(UnitAttributesUtility.FacingToWall);
        Attributes.TryApply(UnitAttributesUtility.BeginClimbing);
        Body.Velocity = Vector3.Zero;
        return true;
    }

    /// <summary>Straight at the wall it starts at once; the more the unit runs along it, the longer the delay.</summary>
    protected bool TryStartWallRunning(float maxAngleToWall, bool ignoreJoystick, float delay)
    {
        if (!UnitUtils.IsPlayer(Unit)
            || !Unit.Movement.Settings.EnableWallRunning
            || Attributes.Has(UnitAttributesUtility.WallRunningDisabled))
        {
            return false;
        }

        var (isFound, wall) = Unit.Detector.IsAvailableWallRunning();
        if (!isFound)
        {
            _startWallRunDelay = 0f;
            return false;
        }

        if (!HasWalkableEnvironment(wall))
        {
            return false;
        }

        var intoWall = -wall.Normal;
        if (!ignoreJoystick && !IsSteeredInto(intoWall, maxAngleToWall))
        {
            _startWallRunDelay = 0f;
            return false;
        }

        _startWallRunDelay += FrameTime;
        if (_startWallRunDelay < GetStartWallRunningDelay(delay, maxAngleToWall, intoWall)
            || (_startWallRunDelay < JumpingDelay && Attributes.Has(UnitAttributesUtility.PlayingJumpAnimation)))
        {
            return false;
        }

        if (Maths.Angle(wall.Normal, Maths.Up) <= FlattestWall)
        {
            Body.Forward = Body.Forward.Flat();
            return false;
        }

        _startWallRunDelay = 0f;
        Attributes.TryApply(UnitAttributesUtility.BeginWallRunning);
        return true;
    }

    protected bool CanStartWallHanging(float maxAngleToWall, out CastHit raycast)
    {
        raycast = default;
        return UnitUtils.IsPlayer(Unit)
            && !Attributes.HasAny(WallMovementDisableAttributes)
            && Unit.Detector.HasWallForward(out raycast)
            && HasWalkableEnvironment(raycast)
            && Vector3.Dot(Body.Forward, -raycast.Normal) > 0f
            && Maths.Angle(Body.Forward, -raycast.Normal) <= maxAngleToWall;
    }

    private bool IsSteeredInto(Vector3 intoWall, float maxAngle)
    {
        var direction = State.MoveDirection.ToVector3();
        return !direction.IsZero() && Vector3.Dot(direction, intoWall) >= 0f && Maths.Angle(direction, intoWall) <= maxAngle;
    }

    private float GetStartWallRunningDelay(float delay, float maxAngleToWall, Vector3 wallNormal) =>
        Maths.InverseLerp(0f, maxAngleToWall, Maths.Angle(wallNormal, Body.Forward)) * delay;
}
