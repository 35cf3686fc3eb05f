using System.Collections;
using System.Numerics;
using Skyline.Combat.Reactions;
using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Traversal.Evading;

/// <summary>A dodge. Animation events time its invulnerability and movement; a forward dodge may slide into a target.</summary>
public sealed class EvadeSkill : AbstractActiveSkill<EvadeSkillModel>
{
    private readonly CoroutineContainer _movementSequence = new();
    private readonly ICameraManager _cameraManager;
    private readonly IInputManager _inputManager;
    private IUnit? _selectedTarget;
    private EvadeDirection _direction;
    private bool _isInAir;
    private Vector3 _evadeDirection;
    private float _evadeSpeed;
    private Vector3 _velocityBefore;
    private bool _wasFlying;

    public EvadeSkill(
        IUnit unit,
        EvadeSkillModel data,
        ICameraManager cameraManager,
        IConfigProviderService configProviderService,
        IInputManager inputManager)
        : base(unit, data, configProviderService)
    {
        _cameraManager = cameraManager;
        _inputManager = inputManager;
        SkillTarget = new EmptySkillTarget(unit);
    }

    private bool IsRandom => Data.EvadeType == EvadeSkillModel.EvasionType.Random;

    protected override void OnUse(ButtonState buttonState)
    {
        _isInAir = !Unit.State.IsOnGround;
        _wasFlying = Unit.State.FloatInAir;
        _velocityBefore = UnitBody.Velocity;
        UnitUtils.ResetSkinLookDirection(Unit);
        _evadeSpeed = Data.MoveSpeed;
        var isSliding = RandomServiceProvider.GetDefault().Range(0f, 1f) <= Data.ForwardEvadeChance;
        _selectedTarget = isSliding && !_isInAir && FoundTargets.Count > 0 ? FoundTargets[0] : null;
        if (!IsRandom)
        {
            FollowStick(_inputManager.Input.Value);
        }
        else if (!TryDrawDirection())
        {
            SkillComplete();
            return;
        }

        StartSkillSequence();
    }

    protected override IEnumerator SkillSequence()
    {
        Unit.State.Attributes.TryApply(UnitAttributesUtility.Evading);
        UnitBody.Gravity = false;
        if (_direction == EvadeDirection.Forward && _selectedTarget is { } target)
        {
            yield return SlideInto(target);
        }

        RegisterAnimatorEvents();
        yield return Skyline.Engine.Coroutines.Wait.Seconds(Unit.Animator.SetTrigger(GetEvadeAnimation()) * Data.SkillDuration);
        SkillComplete();
    }

    protected override void StopSkillSequence()
    {
        base.StopSkillSequence();
        if (IsRunning && UnitUtils.IsPlayer(Unit))
        {
            // What cuts a hero's dodge short, such as a blow or a cutscene, says how he goes on.
            _movementSequence.Stop();
            return;
        }

        StopMove();
    }

    protected override void FinalizeSkill()
    {
        if (_selectedTarget is { } target && !UnitUtils.HasAttribute(target, UnitAttributesUtility.Dying))
        {
            UnitUtils.RestoreLayer(target);
        }

        StopEvasion();
        UnitBody.Gravity = true;
        Unit.Movement.DisableRootMotion = false;
        if (Unit.State.IsOnGround)
        {
            UnitBody.Velocity = Vector3.Zero;
        }

        UnregisterAnimatorEvents();
        UnitUtils.RestoreLayer(Unit);
        _selectedTarget = null;
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        switch (eventName)
        {
            case AnimatorEventsConfig.START_EVASION:
                Unit.State.Attributes.TryApply(UnitAttributesUtility.Evading);
                break;
            case AnimatorEventsConfig.STOP_EVASION:
                StopEvasion();
                SkillComplete();
                break;
            case AnimatorEventsConfig.START_MOVE:
                StartMove();
                break;
            case AnimatorEventsConfig.STOP_MOVE:
                if (Unit.State.IsOnGround)
                {
                    Unit.Animator.ShowDustEffectLand();
                }

                StopMove();
                if (_wasFlying)
                {
                    _movementSequence.Start(FlyOn());
                }

                break;
        }
    }

    private void FollowStick(Vector2 stick)
    {
        var forward = UnitBody.Forward.ToHorizontalVector2();
        var direction = CameraUtility.ConvertToCameraDirection(stick, _cameraManager.PlayerCamera.Forward);
        _evadeSpeed = Data.AngleEvasions.Find(static row => row.Direction == EvadeDirection.Forward)?.Speed ?? _evadeSpeed;
        _direction = EvadeDirection.Forward;
        _evadeDirection = (direction.IsZero() ? forward : direction).Normalized().ToVector3();
        if (direction.IsZero())
        {
            return;
        }

        // The stick's own side decides, so that a dodge straight back never flips between left and right.
        var angle = Maths.Angle(direction.ToVector3(), forward.ToVector3()) * (stick.X < 0f ? -1f : 1f);
        if (Data.AngleEvasions.Find(row => row.Angle.IsBetween(angle)) is { } evasion)
        {
            _direction = evasion.Direction;
            _evadeSpeed = evasion.Speed;
        }
    }

    private bool TryDrawDirection()
    {
        if (_selectedTarget is null && Data.RandomDirections.Count == 0)
        {
            return false;
        }

        _direction = _selectedTarget is null ? RandomUtility.GetRandom(Data.RandomDirections) : EvadeDirection.Forward;
        var right = UnitBody.Transform?.Right ?? Maths.Right;
        _evadeDirection = _direction switch
        {
            EvadeDirection.Back => -UnitBody.Forward,
            EvadeDirection.Left => -right,
            EvadeDirection.Right => right,
            _ => UnitBody.Forward,
        };
        return true;
    }

    private AnimatorTriggerInfo GetEvadeAnimation()
    {
        var pack = _isInAir ? Data.AirAnimations : Data.GroundedAnimations;
        if (_direction == EvadeDirection.Forward && _selectedTarget is not null && Data.ForwardEvadeTargetAnimation is { } slide)
        {
            return slide;
        }

        if (!IsRandom)
        {
            var row = Data.AngleEvasions.Find(row => row.Direction == _direction);
            return (_isInAir ? row?.AirAnimation : row?.GroundAnimation) ?? pack.ForwardEvadeAnimation;
        }

        return _direction switch
        {
            EvadeDirection.Back => pack.BackEvadeAnimation,
            EvadeDirection.Left => pack.LeftEvadeAnimation,
            EvadeDirection.Right => pack.RightEvadeAnimation,
            _ => pack.ForwardEvadeAnimation,
        };
    }

    /// <summary>A runner keeps his pace until the clip moves him.</summary>
    private IEnumerator SlideInto(IUnit target)
    {
        UnitUtils.UseSkillLayer(UnitBody);
        UnitUtils.UseSkillLayer(target.Body);
        Unit.Movement.LookAtTarget(target.Body.Position, ignoreState: true);
        target.Movement.StopMove();
        yield return null;
        UnitBody.ApplyVelocity(Runtime.Current.Clock.FrameTime);
        if (Data.ForwardEvadeTargetReaction is { } hit)
        {
            target.CombatManager.TakeHit(ConstructDamage(hit));
        }

        yield return null;
        UnitBody.ApplyVelocity(Runtime.Current.Clock.FrameTime);
    }

    private void StopEvasion()
    {
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.Invulnerable);
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.Evading);
    }

    private void StartMove()
    {
        StopMove();
        if (Data.MoveSpeed > 0f)
        {
            _movementSequence.Start(Move());
        }
    }

    private IEnumerator Move()
    {
        var before = UnitBody.Velocity;
        var velocity = _isInAir ? _evadeDirection * (_evadeSpeed + before.Length()) : _evadeDirection * _evadeSpeed + before;
        velocity = VectorUtility.ClampMagnitude(velocity.Flat(), 0f, Data.MaxSpeed);
        while (IsUsed)
        {
            UnitBody.Velocity = velocity;
            UnitBody.ApplyVelocity(Runtime.Current.Clock.FrameTime);
            _selectedTarget?.Movement.StopMove();
            yield return null;
        }
    }

    private IEnumerator FlyOn()
    {
        while (IsUsed)
        {
            UnitBody.ApplyVelocity(Runtime.Current.Clock.FrameTime);
            yield return null;
        }
    }

    /// <summary>
    /// The dodge holds gravity off: whoever ends it in the air is handed to a fall in which he can't dodge again, or he would never come
    /// down. Who flew before flies on as he did.
    /// </summary>
    private void StopMove()
    {
        if (!_movementSequence.IsPlaying)
        {
            return;
        }

        _movementSequence.Stop();
        _isInAir = !Unit.State.IsOnGround && !Unit.State.FloatInAir;
        if (_wasFlying)
        {
            UnitBody.Velocity = _velocityBefore;
        }
        else if (_isInAir)
        {
            // The slide has turned the speed of his fall aside, which would carry him over several streets.
            var speed = MathF.Max(_evadeSpeed, _velocityBefore.Flat().Length());
            UnitBody.Velocity = VectorUtility.ClampMagnitude(UnitBody.Velocity, 0f, speed);
            Unit.CombatManager.StartReactions(new GravityLandReactionData { TemporaryAttributes = [UnitAttributesUtility.Falling] });
        }
    }
}
