using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Movement.Machines;
using Skyline.Movement.States;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.States;
using Skyline.Utilities.Geometry;

namespace Skyline.Movement;

/// <summary>Holds a unit's movement requests, speeds and grounded flag; the movement states do the moving.</summary>
public abstract class AbstractUniversalMovement : UnitComponent, IUnitMovement
{
    private static readonly UnitAttribute[] ComingDownAttributes = [UnitAttributesUtility.InAir, UnitAttributesUtility.Landing];

    private ILayersConfig _layersConfig = null!;
    private IDevelopmentSettings _developmentSettings = null!;
    private float _runSpeed;
    private LayerMask _decor;
    private Vector3 _lastPosition;

    public IUnitMovementSettings Settings { get; private set; } = null!;

    public bool DisableRootMotion { get; set; }

    public float SpeedScale => 1f + _developmentSettings.UnitsSpeed;

    public float MaxSpeed => _runSpeed * SpeedScale;

    public float RunSpeed
    {
        get => _runSpeed * SpeedScale;
        set => _runSpeed = value > 0f ? value / SpeedScale : _runSpeed;
    }

    public float WalkSpeed => Settings.Stats.WalkSpeed * SpeedScale;

    public abstract string? CurrentMoveTactic { get; }

    public float CachedGroundedSpeed { get; set; }

    /// <summary>Null until the unit's skills are created.</summary>
    protected IMovementStateMachine? MovementStateMachine { get; set; }

    private bool CanMove => Unit.Animator is not null && IsAlive && Object.IsActiveInScene && (Unit.IsActive || IsComingDown);

    /// <summary>
    /// Whoever loses control in the air, on a wall or on something that then goes, such as by winning a mission, still comes to rest: he
    /// lands, or clings to the wall. Those who fly wait in the air.
    /// </summary>
    private bool IsComingDown => Unit.State is { Control: UnitControl.Talk, FloatInAir: false }
        && (MovementStateMachine?.CurrentState is not AbstractGroundedMovementState
            || Unit.State.Attributes.HasAny(ComingDownAttributes) || !Unit.Body.IsGrounded || !HasGroundBelow());

    [Inject]
    public void Construct(ILayersConfig layersConfig, IDevelopmentSettings developmentSettings)
    {
        _layersConfig = layersConfig;
        _developmentSettings = developmentSettings;
        _decor = LayerMask.Of(UnitUtils.EnvironmentDecorLayer);
    }

    public void SetSettings(MovementStats settings)
    {
        Settings = new UnitMovementSettings(settings, _layersConfig);
        _runSpeed = settings.RunSpeed;
    }

    public void OnUpdate()
    {
        if (!CanMove)
        {
            return;
        }

        if (Unit.Body.IsGrounded || HasGroundBelow())
        {
            Unit.State.Attributes.TryRemove(UnitAttributesUtility.InAir);
        }
        else
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.InAir);
        }

        _lastPosition = Unit.Body.Position;
        MovementStateMachine?.OnUpdate();
    }

    public void OnLateUpdate()
    {
        TryFallOn();
        if (DisableRootMotion || Unit.State.IsMoving || !Unit.IsActive)
        {
            return;
        }

        // The player's attacks use root motion only when the attack asks for it.
        if (Unit.Team != UnitType.Player || !Unit.State.Attributes.Has(UnitAttributesUtility.UsingBaseAttack))
        {
            Unit.Animator.ApplyRootMotion = true;
        }

        MovementUtility.ApplyRootMotion(Unit.Animator, Unit.Body);
    }

    public float GetSpeed(bool isRun) => isRun ? RunSpeed : WalkSpeed;

    public void Move(Vector2 moveDirection, bool isRun)
    {
        var direction = moveDirection.IsZero() ? moveDirection : TurnToward(moveDirection);
        Move(direction, direction, GetSpeed(isRun));
    }

    public void MoveAndLook(Vector2 moveDirection, Vector2 lookDirection, bool isRun) =>
        Move(moveDirection, lookDirection, GetSpeed(isRun));

    public bool TrySlowStop()
    {
        var state = Unit.State;
        if (state.MoveSpeed <= 0f)
        {
            if (Unit.Body.Velocity != Vector3.Zero)
            {
                StopMove();
            }

            return true;
        }

        var speed = Maths.MoveTowards(state.MoveSpeed, 0f, Settings.Stats.MovementSpeedFading * Runtime.Clock.FrameTime);
        var pace = Maths.InverseLerp(0f, RunSpeed, speed);
        Unit.Animator.MovementSpeed = Unit.Animator.MovementSpeed < 0f ? -pace : pace;
        Move(state.MoveDirection, state.LookDirection, speed);
        return false;
    }

    public void StopMove() => Move(Vector2.Zero, Vector2.Zero, 0f);

    public void LookAtTarget(Vector3 target, bool ignoreState)
    {
        if (!IsAlive || (!Unit.CanMove && !ignoreState))
        {
            return;
        }

        Unit.Body.Forward = (target - Object.Position).Flat().Normalized();
        if (Unit.Animator.SkinTransform is { } skin)
        {
            skin.LocalRotation = Quaternion.Identity;
        }
    }

    protected override void OnStep()
    {
        if (CanMove)
        {
            MovementStateMachine?.OnFixedUpdate();
        }
    }

    protected override void OnDestroyed() => MovementStateMachine?.CurrentState?.Exit();

    /// <summary>
    /// A skill or reaction that lets go of a hero in the air no longer moves him in that frame. The next state takes over at once, or he
    /// would stop there until the next frame.
    /// </summary>
    private void TryFallOn()
    {
        if (CanMove
            && UnitUtils.IsPlayer(Unit)
            && MovementStateMachine?.CurrentState is EmptyMovementState
            && Unit.State.Attributes.HasAny(ComingDownAttributes)
            && Unit.Body.Position == _lastPosition
            && !Unit.Body.Velocity.IsZero())
        {
            MovementStateMachine.OnUpdate();
        }
    }

    private void Move(Vector2 moveDirection, Vector2 lookDirection, float speed)
    {
        if (!moveDirection.IsZero() || !Unit.Body.Velocity.IsZero())
        {
            Unit.Animator.HandleAction("move");
        }

        Unit.State.MoveDirection = moveDirection;
        Unit.State.LookDirection = lookDirection;
        Unit.State.MoveSpeed = speed;
    }

    /// <summary>A unit goes along its gradually turning facing, not along the raw request.</summary>
    private Vector2 TurnToward(Vector2 direction)
    {
        if (!Unit.IsExist || Unit.Body.Transform is not { } body)
        {
            return Vector2.UnitY;
        }

        var step = Settings.Stats.RotateAcceleration * Runtime.Clock.FrameTime;
        var rotation = Maths.RotateTowards(body.Rotation, Maths.LookRotation(direction.ToVector3()), step);
        return Vector3.Transform(Maths.Forward, rotation).ToHorizontalVector2();
    }

    private bool HasGroundBelow()
    {
        var body = Unit.Body;
        var mask = ((ILayersConfig)Settings).WalkableLayer;
        if (Unit.Team == UnitType.Enemy)
        {
            var reach = body.Radius + body.Height * 0.5f;
            return Runtime.Physics.Raycast(body.ColliderCenter, -Maths.Up, reach, mask, out _, withTriggers: false);
        }

        return Runtime.Physics.CheckSphere(body.Position, body.Radius, IsFlying() ? mask & ~_decor : mask, withTriggers: false);
    }

    /// <summary>A hero in the air doesn't stop at a lamp or a table.</summary>
    private bool IsFlying()
    {
        var attributes = Unit.State.Attributes;
        return Unit.Team == UnitType.Player
            && (attributes.Has(UnitAttributesUtility.FloatInAir)
                || (attributes.Has(UnitAttributesUtility.InAir)
                    && (attributes.Has(UnitAttributesUtility.Falling) || attributes.Has(UnitAttributesUtility.PlayingWebJumpAnimation))));
    }
}
