using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Geometry;

namespace Skyline.Movement.States;

/// <summary>Running on a wall: the hero faces it, keeps a gap to it, and runs up or along it as the stick says.</summary>
public sealed class WallRunningMovementState : AbstractMovementState
{
    private const string WallRunningTriggerKey = "ForceWallRun";

    /// <summary>Metres a second at which the hero closes the gap to the wall, so that he is never seen to jump there.</summary>
    private const float ApproachSpeed = 8f;

    /// <summary>The fraction of the speed that must be horizontal for a run to turn in an inner corner.</summary>
    private const float MinSidewaysFraction = 0.5f;

    /// <summary>A flip off the wall may have been cut short, and end here instead of in a fall.</summary>
    private static readonly UnitAttribute[] AttributesToRemoveOnEnter =
        [UnitAttributesUtility.BeginWallRunningFromGround, UnitAttributesUtility.GlidingInAir, UnitAttributesUtility.BackflipStarted];

    private static readonly int WallRunSpeedKey = Engine.Animation.Animator.HashName("WallRunSpeed");
    private static readonly int WallRunStateKey = Engine.Animation.Animator.HashName("WallRunDirection");
    private static readonly int IsWallRunningKey = Engine.Animation.Animator.HashName("IsWallRunning");

    private readonly WallRunningMovementStateSettings _settings;
    private readonly IInputManager _inputs;
    private readonly ICameraManager _cameraManager;
    private readonly WallRunJumps _jumps;
    private Vector2 _cameraForward;
    private float _stateRunningDuration;
    private float _runSpeed;
    private Vector3 _cachedSpeed;
    private Vector3 _cachedWallNormal;
    private Vector3 _moveDirection;
    private Vector3 _facing;

    public WallRunningMovementState(
        IUnit unit, WallRunningMovementStateSettings settings, IInputManager inputManager, ICameraManager cameraManager) : base(unit)
    {
        _settings = settings;
        _inputs = inputManager;
        _cameraManager = cameraManager;
        _jumps = new WallRunJumps(unit, settings, inputManager);
        AddSkill(settings.JumpAwaySkill);
        AddSkill(settings.JumpAwayWebSkill);
        AddSkill(settings.SimplyJumpWebSkill);
    }

    private Vector2 CameraForward => _cameraManager.PlayerCamera.Forward;

    private Vector2 Stick => State.DisableMovementInput ? Vector2.Zero : _inputs.Input.Value;

    public override void Enter()
    {
        UnitUtils.SetDecorCollisions(false);
        UnitUtils.ResetWalkingSurface(Unit);
        _stateRunningDuration = 0f;
        _cameraForward = CameraForward;
        _cachedWallNormal = Vector3.Zero;
        Attributes.TryRemove(AttributesToRemoveOnEnter);
        _jumps.Begin();
        Animator.SetAnimatorFloat(WallRunSpeedKey, 1f);
        Animator.SetAnimatorBool(IsWallRunningKey, true);
        Animator.ToggleTrigger(WallRunningTriggerKey);
        _cachedSpeed = Body.Velocity;
        _moveDirection = _cachedSpeed.Normalized();
        _runSpeed = _cachedSpeed.Length();
        _facing = Body.Forward;
        _cameraManager.SetCamera(CameraType.GameClimb);
        foreach (var skill in _settings.SkillsToResetCooldown)
        {
            Skills.Get(skill).Reset();
        }
    }

    public override void Exit()
    {
        UnitUtils.SetDecorCollisions(true);
        _jumps.End();
        Animator.SetAnimatorBool(IsWallRunningKey, false);
        Animator.ResetTrigger(WallRunningTriggerKey);
        Animator.SetAnimatorFloat(WallRunSpeedKey, 0f);
    }

    protected override void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        if (_jumps.IsStarted || Runtime.Current.Clock.TimeScale == 0f)
        {
            return;
        }

        if (IsLedAway())
        {
            // Nothing may throw him off a wall that he has left.
            Body.Velocity = Vector3.Zero;
            UnitUtils.LetGoOfWall(Unit);
            return;
        }

        if (HasActiveSkills)
        {
            return;
        }

        if (_jumps.TryByButton())
        {
            Body.ApplyVelocity(FrameTime);
            return;
        }

        var change = _runSpeed < _settings.RunSpeed ? _settings.MovementAcceleration : _settings.MovementFriction;
        _runSpeed = Maths.MoveTowards(_runSpeed, _settings.RunSpeed, change * FrameTime);
        UpdateCameraReference();
        var velocity = FollowSurface(CameraUtility.ConvertToCameraDirection(Stick, _cameraForward).ToVector3().Normalized());
        if (_jumps.IsStarted)
        {
            Body.ApplyVelocity(FrameTime);
            return;
        }

        _cachedSpeed = Body.Velocity = velocity;
        _moveDirection = velocity.IsZero() ? _moveDirection : velocity.Normalized();
        _stateRunningDuration += FrameTime;
        _facing = Body.Forward;
        Animator.SetAnimatorFloat(WallRunSpeedKey, _runSpeed > 0f ? velocity.Length() / _runSpeed : 0f);
    }

    /// <summary>Whether an attack has carried him off the wall, or turned him away from it as a blow does.</summary>
    private bool IsLedAway() =>
        (HasActiveSkills || Vector3.Dot(_facing, Body.Forward) < 0.5f) && !HasWallAhead(Body.Forward, out _);

    private bool HasWallAhead(Vector3 facing, out CastHit wall) =>
        Unit.Detector.HasSurface(out wall, Vector3.Zero, facing, Body.Radius * 3f + _settings.WallOffset);

    /// <summary>While the stick is held it keeps its meaning, unless the player turns the camera on purpose.</summary>
    private void UpdateCameraReference()
    {
        if (Stick.IsZero())
        {
            _cameraForward = CameraForward;
        }
        else if (_cameraManager.IsControlledByJoystick
            && Vector2.Distance(_cameraForward, CameraForward) > _settings.MinimalCameraForwardDlt)
        {
            var step = _settings.CameraForwardUpdateSpeed * FrameTime;
            _cameraForward = Maths.MoveTowards(_cameraForward.ToVector3(), CameraForward.ToVector3(), step).ToHorizontalVector2();
        }
    }

    private Vector3 FollowSurface(Vector3 stick)
    {
        TurnInCorner();
        var facing = Body.Forward;
        if (!HasWallAhead(facing, out var wall))
        {
            _jumps.JumpOut(isLostSurface: true, jumpOut: false);
            return Vector3.Zero;
        }

        return GoesOn(facing) ? RunOn(wall, facing, stick) : Vector3.Zero;
    }

    /// <summary>A wall across the way becomes the one that is run on.</summary>
    private void TurnInCorner()
    {
        var sideways = _cachedSpeed.Flat();
        if (sideways.Length() > _cachedSpeed.Length() * MinSidewaysFraction
            && Unit.Detector.HasSurface(out var across, Vector3.Zero, sideways, Body.Radius * 3f)
            && HasWalkableEnvironment(across)
            && !across.Normal.Flat().IsZero())
        {
            Body.Forward = -across.Normal.Flat();
            _moveDirection = Maths.Up;
            _cachedSpeed = Maths.Up * _cachedSpeed.Length();
        }
    }

    /// <summary>Whether the run goes on ahead; if not, the jump that suits the edge has begun.</summary>
    private bool GoesOn(Vector3 facing)
    {
        var radius = Body.Radius;
        if (Unit.Detector.IsSurfaceOnWallDetected(out _, _moveDirection, facing, facing * (-2f * radius)))
        {
            return true;
        }

        if (Unit.Detector.IsSurfaceOnWallDetected(out var corner, _moveDirection, -_moveDirection, facing * (3f * radius)))
        {
            if (Maths.Angle(Maths.Up, corner.Normal) <= _settings.MaxAngleToJumpOnRoof)
            {
                _jumps.JumpOnRoof();
                return false;
            }

            if (Maths.Angle(-corner.Normal, CameraForward.ToVector3()) < _settings.MaxSurfaceInclinationAngle)
            {
                return true;
            }
        }

        _jumps.JumpOut(isLostSurface: true, jumpOut: true);
        return false;
    }

    private Vector3 RunOn(in CastHit wall, Vector3 facing, Vector3 stick)
    {
        if (wall.Normal != _cachedWallNormal)
        {
            _cachedWallNormal = wall.Normal;
            Body.Forward = -wall.Normal.Flat();
            _cameraForward = CameraForward;
        }

        var position = Approach(wall.Point - facing * (_settings.WallOffset + Body.Radius) + GetSurfaceOffset(wall.Point), facing);
        if (_runSpeed == 0f || stick.IsZero())
        {
            var slowed = Maths.MoveTowards(
                Maths.ProjectOnPlane(_cachedSpeed, wall.Normal), Vector3.Zero, _settings.StopMovementSpeed * FrameTime);
            Body.MoveTo(position + slowed);
            return slowed;
        }

        var velocity = GetRunDirection(wall.Normal, stick) * _runSpeed;
        ShowDirection(wall.Normal, velocity);
        Body.ForceMoveTo(position + velocity * FrameTime);
        return velocity;
    }

    private Vector3 Approach(Vector3 position, Vector3 facing)
    {
        var gap = Vector3.Dot(position - Body.Position, facing);
        var step = ApproachSpeed * FrameTime;
        return position + facing * (Math.Clamp(gap, -step, step) - gap);
    }

    /// <summary>A push toward the wall runs up it; no push runs down.</summary>
    private Vector3 GetRunDirection(Vector3 normal, Vector3 stick)
    {
        var steered = Vector3.Transform(stick, Maths.FromToRotation(normal, -Maths.Up));
        steered.Y = Math.Clamp(steered.Y, 0f, 1f);
        var kept = MathF.Pow(1f - GetStickWeight(), Runtime.Current.Clock.FrameUnits);
        var direction = steered * (1f - kept) + _cachedSpeed.Normalized() * kept;
        return Maths.ProjectOnPlane(direction, normal).Normalized();
    }

    private float GetStickWeight() => _settings.LockDirection
        ? _settings.UnlockDirectionPattern.Evaluate(_stateRunningDuration / _settings.UnlockDirectionDuration)
        : 1f;

    /// <summary>0 runs up, 1 and -1 along the wall.</summary>
    private void ShowDirection(Vector3 normal, Vector3 velocity)
    {
        var direction = Maths.Angle(velocity, Maths.Up) / 90f;
        var isRight = Vector3.Dot(normal, Vector3.Cross(Maths.Up, velocity)) >= 0f;
        Animator.SetAnimatorFloat(WallRunStateKey, isRight ? direction : -direction);
    }

    /// <summary>How much nearer or farther the wall is a little ahead: the hero goes around ledges before he is there.</summary>
    private Vector3 GetSurfaceOffset(Vector3 wall)
    {
        var facing = Body.Forward;
        var direction = Maths.ProjectOnPlane(_moveDirection, facing).Normalized();
        var steepness = Vector3.Dot(direction, Maths.Up);
        if (direction == Vector3.Zero || steepness < 0f)
        {
            return Vector3.Zero;
        }

        var start = Body.ColliderCenter - Body.Position + facing * Body.Radius;
        var length = (Body.Radius + Body.Height) * MathF.Min(1f / steepness, 2f);
        return Unit.Detector.HasSurface(out var hit, start, direction, length)
            ? Maths.Project(hit.Point - wall, facing)
            : Vector3.Zero;
    }
}
