using System.Numerics;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Movement;
using Skyline.Units.Attributes;
using Skyline.Units.States;

namespace Skyline.Units.Bodies;

/// <inheritdoc cref="IUnitBody"/>
public sealed class UnitBody : UnitComponent, IUnitBody
{
    private const float CarryTolerance = 0.05f;
    private const float LowestStep = 0.01f;

    private TransformMover? _transformMover;
    private bool _isFalling;
    private float _radius;
    private float _height;
    private Vector3 _reached;
    private CharacterControllerConfig? _shape;

    public event Action<IUnit>? OnUnitDisable;

    public event Action<IUnit>? OnUnitDestroyed;

    public event Action<SceneObject>? TriggerInvoked;

    public event Action<SceneObject>? CollisionEnterInvoked;

    public event Action<SceneObject>? CollisionExitInvoked;

    public required CharacterControllerConfig BaseCollider { get; init; }

    public required CharacterControllerConfig ClimbCollider { get; init; }

    public required CharacterControllerConfig WallRunningCollider { get; init; }

    public required CharacterControllerConfig GlideCollider { get; init; }

    public bool EnableOverlapRecovery { get; init; }

    private CharacterController Controller => field ??= Object.Require<CharacterController>();

    public SceneObject? Transform => IsAlive ? Object : null;

    public Vector3 Forward
    {
        get => IsAlive ? Object.Forward : Maths.Forward;
        set => Object.Forward = value;
    }

    public Vector3 ColliderCenter => Position + Object.Up * (Height * 0.5f);

    public Vector3 Position => Object.Position;

    public Vector3 StartFallingPosition { get; private set; }

    public CharacterController? CharacterController => IsAlive ? Controller : null;

    /// <summary>The result of the last move, unless the body has been carried elsewhere since.</summary>
    public bool IsGrounded =>
        (_transformMover?.IsGrounded ?? Controller.IsGrounded) && Vector3.Distance(Object.Position, _reached) < CarryTolerance;

    public bool IsTrigger
    {
        get => !Controller.DetectsCollisions;
        set => Controller.DetectsCollisions = !value;
    }

    public float Radius
    {
        get => _radius == 0f ? _radius = Controller.Radius * Object.LocalScale.X : _radius;
        set
        {
            BaseCollider.Radius = value;
            Controller.Radius = value;
            _radius = value * Object.LocalScale.X;
        }
    }

    public float Height => _height == 0f ? _height = Controller.Height * Object.LocalScale.Y : _height;

    public Vector3 Velocity { get; set; }

    public Vector3 HorizontalVelocity => Velocity.Flat();

    public float CalculatedMaxFallSpeed => Gravity ? Unit.Settings.MaxFallSpeed : 0f;

    public bool Gravity { get; set; } = true;

    public void SetColliderSize(CharacterControllerConfig cfg)
    {
        _shape = cfg;
        Controller.Height = cfg.Height;
        Controller.Radius = cfg.Radius;
        Controller.Center = cfg.Center;
        _radius = _height = 0f;
    }

    public void ApplyVelocity(float deltaTime) => Move(Velocity * (Runtime.Clock.TimeScale * deltaTime));

    public void ApplyGravity(float deltaTime)
    {
        if (Gravity)
        {
            var step = Unit.Settings.GravityAcceleration * deltaTime * Runtime.Clock.TimeScale;
            Velocity = Velocity.WithY(Maths.MoveTowards(Velocity.Y, -CalculatedMaxFallSpeed, step));
        }
    }

    public void ForceMoveTo(Vector3 position) => Move(position - Position);

    public void MoveTo(Vector3 newPosition) => Move((newPosition - Position) * Runtime.Clock.FrameTime);

    public void Move(Vector3 offset)
    {
        var start = Object.Position;
        if (_transformMover is not null)
        {
            _transformMover.Move(Object, offset);
        }
        else
        {
            Controller.Move(offset);
        }

        _reached = Object.Position;
        ShowStep(_reached - start, offset);
    }

    /// <summary>Unit bodies ignore root motion here.</summary>
    public void MoveBodyToAnimator()
    {
    }

    public void MoveAnimatorToBody()
    {
        if (Unit.Animator.SkinTransform is { } skin)
        {
            skin.LocalPosition = Vector3.Zero;
        }
    }

    public void Destroy()
    {
        if (IsAlive)
        {
            Object.Destroy();
        }
    }

    public void MoveToAnimator() => MovementUtility.ApplyRootMotion(Unit.Animator, this);

    protected override void OnCreated()
    {
        SetColliderSize(BaseCollider);
        Controller.RecoversFromOverlaps = EnableOverlapRecovery;
        Controller.DetectsCollisions = true;
        if (Unit.Team == UnitType.Enemy)
        {
            _transformMover = new TransformMover(Height * 0.5f, Controller.Radius);
        }
    }

    protected override void OnEnabled()
    {
        StartFallingPosition = Position;
        Unit.State.Attributes.OnAttributesChanged += RecalculateState;
        RecalculateState();
    }

    protected override void OnDisabled()
    {
        Unit.State.Attributes.OnAttributesChanged -= RecalculateState;
        OnUnitDisable?.Invoke(Unit);
    }

    protected override void OnDestroyed() => OnUnitDestroyed?.Invoke(Unit);

    protected override void OnTriggerEntered(Collider other) => TriggerInvoked?.Invoke(other.Object);

    protected override void OnControllerHit(Collider other) => CollisionEnterInvoked?.Invoke(other.Object);

    protected override void OnContactBegan(Collider other) => CollisionEnterInvoked?.Invoke(other.Object);

    protected override void OnContactEnded(Collider other) => CollisionExitInvoked?.Invoke(other.Object);

    /// <summary>
    /// Tells the model how far the ground has lifted the body at once, or let it down: the part of the way that neither the intended one nor a
    /// slope explains.
    /// </summary>
    private void ShowStep(Vector3 way, Vector3 intended)
    {
        var up = Object.Up;
        var rise = Vector3.Dot(way, up);
        var along = way - up * rise;
        var intendedRise = Vector3.Dot(intended, up);
        var step = rise - MathF.Max(0f, intendedRise);

        // Whoever has left an edge is put back to its height, and falls from there.
        var isCarried = rise > intendedRise + LowestStep && (step > 0f || (Unit.State.IsOnGround && IsGrounded));
        if (!isCarried || MathF.Abs(step) < LowestStep)
        {
            return;
        }

        var layers = (ILayersConfig)Unit.Movement.Settings;
        if (!along.IsZero() && Unit.Detector.HasRayHit(new Ray(ColliderCenter, -up), Height, layers.WalkableLayer, out var ground))
        {
            var slope = -Vector3.Dot(along, ground.Normal) / Vector3.Dot(up, ground.Normal);
            step -= Math.Clamp(slope, MathF.Min(step, 0f), MathF.Max(step, 0f));
        }

        Unit.Animator.SkinTransform?.Get<Animator>()?.FollowStep(step);
    }

    private void RecalculateState()
    {
        var attributes = Unit.State.Attributes;
        var isFalling = attributes.Has(UnitAttributesUtility.InAir) && !attributes.Has(UnitAttributesUtility.CinematicPlaying);
        if (isFalling && !_isFalling)
        {
            StartFallingPosition = Position;
        }

        _isFalling = isFalling;
        if (!attributes.Has(UnitAttributesUtility.UsingSkill) && ColliderFor(attributes) is var shape && shape != _shape)
        {
            SetColliderSize(shape);
        }
    }

    private CharacterControllerConfig ColliderFor(IUnitAttributesState attributes) =>
        attributes.Has(UnitAttributesUtility.Climbing) ? ClimbCollider
        : attributes.Has(UnitAttributesUtility.GlidingInAir) ? GlideCollider
        : attributes.Has(UnitAttributesUtility.WallRunning) ? WallRunningCollider
        : BaseCollider;
}
