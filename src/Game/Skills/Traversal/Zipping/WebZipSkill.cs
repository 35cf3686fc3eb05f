using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Services.Audio;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Utilities.Coroutines;

namespace Skyline.Skills.Traversal.Zipping;

/// <summary>Pulls a hero on two strands to the current zip anchor, where he perches or, with the button still held, jumps on.</summary>
public sealed class WebZipSkill(
    IUnit unit,
    WebZipSkillModel data,
    IConfigProviderService configProviderService,
    IWebPositionProvider webPositionProvider,
    IWebHandlesScanner webHandlesScanner,
    ICameraManager cameraManager,
    IWebSpawner webSpawner)
    : AbstractActiveSkill<WebZipSkillModel>(unit, data, configProviderService)
{
    /// <summary>An anchor that has moved less than this counts as fixed.</summary>
    private const float LeastMove = 0.5f;

    private const float SlowestFlight = 1f;
    private const float JumpOutDuration = 0.1f;

    private readonly CoroutineContainer _flight = new();
    private readonly CoroutineContainer _targetFollower = new();
    private readonly CoroutineContainer _jumpOut = new();
    private (Vector3 Point, SceneObject? Transform) _target;
    private Vector3 _cachedSpeed;
    private SceneObject? _generatedTarget;
    private WebZipConfig _zipConfig = new();
    private ButtonState _currentButtonState;
    private bool _isJumpOut;

    private Vector3 TargetPosition =>
        _target.Transform.Exists() && Vector3.Distance(_target.Transform.Position, _target.Point) >= LeastMove
            ? _target.Transform.Position
            : _target.Point;

    private float DistanceToTarget => Vector3.Distance(UnitBody.Position, TargetPosition);

    private static float FrameTime => Runtime.Current.Clock.FrameTime;

    public override bool IsAvailable(string family, ButtonState buttonState)
    {
        if (!IsReady(family, buttonState)
            || Data.ZipVariants.Count == 0
            || !Data.LaunchCondition.IsPassed(Unit)
            || !webPositionProvider.HasZipPoint
            || webPositionProvider.IsEnemyZipPoint)
        {
            return false;
        }

        var (point, transform, _) = webPositionProvider.CurrentZipPoint;
        _target = (point, transform);
        return true;
    }

    public override bool TryContinue(ButtonState buttonState)
    {
        _currentButtonState = buttonState;
        return false;
    }

    protected override void OnBeforeUse(ButtonState buttonState) => _cachedSpeed = UnitBody.Velocity;

    protected override void OnUse(ButtonState buttonState)
    {
        _currentButtonState = buttonState;

        // Or he would be thrown off the wall on which he ran as he arrives.
        UnitUtils.LetGoOfWall(Unit);
        Unit.CombatManager.ReactionManager.InterruptAll();
        cameraManager.SetCameraDamping(CameraType.Game, Data.CameraZipDamping, setImmediately: true);
        _isJumpOut = true;
        UnitBody.Gravity = false;
        _generatedTarget = Runtime.Current.Scenes.Add(new SceneObject("webZippingTempTarget") { Position = TargetPosition });
        UnitUtils.UseOutOfStageLayer(UnitBody);
        UnitBody.IsTrigger = true;
        RegisterAnimatorEvents();
        Unit.Events.Fire(new WebZipStartedSignal(this, _target.Point, _target.Transform));
        StartSkillSequence();
        cameraManager.SetCamera(CameraType.WebSwing);
    }

    protected override IEnumerator SkillSequence()
    {
        _targetFollower.Start(FollowTarget());
        _zipConfig = GetZipConfig();
        webHandlesScanner.Disable();
        webPositionProvider.ClearCurrentZipPoint();
        StateMachine.Enter<TurnToPositionState, Vector3>(TargetPosition);
        if (_zipConfig is { HasShootAnimation: true, WebShootAniamtion: { } shot })
        {
            yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(shot).Play();
        }

        _flight.Start(Fly());
        if (_zipConfig.JumpAniamtion is { } jump)
        {
            yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(jump).Play();
        }

        ZipAnimation.Fly(Unit.Animator, _zipConfig);
        yield return null;
        while (_flight.IsPlaying)
        {
            yield return null;
        }

        UnitBody.Velocity = Vector3.Zero;
        FlattenForward();
        yield return _isJumpOut ? JumpOut() : Stay();
        SkillComplete();
    }

    protected override void OnSkillComplete()
    {
        if (!_isJumpOut)
        {
            Unit.State.Attributes.TryApply(UnitAttributesUtility.OnPillar);
        }

        base.OnSkillComplete();
    }

    protected override void FinalizeSkill()
    {
        cameraManager.SetCameraDamping(CameraType.Game, Data.CameraBaseDamping, setImmediately: false);
        UnitBody.IsTrigger = false;
        UnitUtils.RestoreLayer(Unit);
        _flight.Stop();
        _targetFollower.Stop();
        FlattenForward();
        Unit.State.Attributes.TryRemove(UnitAttributesUtility.PlayingWebJumpAnimation);
        UnitBody.Gravity = true;
        UnregisterAnimatorEvents();
        StateMachine.Interrupt();
        _generatedTarget?.Destroy();
        webHandlesScanner.Enable();
    }

    protected override void AnimatorEventsListener(string eventName)
    {
        if (eventName == AnimatorEventsConfig.WEB_SPAWN)
        {
            GlobalAudioPlayer.PlaySFX(Data.WebShootSound);
            ShootWeb(HumanBone.LeftHand);
            ShootWeb(HumanBone.RightHand);
        }

        if (eventName == Data.JumpTrigger)
        {
            PushOff();
        }
    }

    private WebZipConfig GetZipConfig()
    {
        var isShort = DistanceToTarget <= Data.ShortDistance;
        var type = Data.IsOnAir.IsPassed(Unit) ? (isShort ? WebZipType.ShortAir : WebZipType.LongAir)
            : Data.IsOnPillar.IsPassed(Unit) ? (isShort ? WebZipType.ShortPillar : WebZipType.LongPillar)
            : isShort ? WebZipType.ShortGround : WebZipType.LongGround;
        return Data.ZipVariants.TryGetValue(type, out var config) ? config : Data.ZipVariants.Values.First();
    }

    private IEnumerator FollowTarget()
    {
        while (_generatedTarget.Exists())
        {
            _generatedTarget.Position = TargetPosition;
            yield return null;
            if (_target.Transform is { IsActiveInScene: false })
            {
                // The car is gone, and may come back in another street.
                Interrupt();
            }
        }
    }

    private IEnumerator Fly()
    {
        Unit.Animator.SetAnimatorFloat(ZipAnimation.ZipStateParameter, 0f);
        var direction = (TargetPosition - UnitBody.Position).Normalized();
        var topSpeed = MathF.Max(_zipConfig.FlySpeed, _cachedSpeed.Length());
        var speed = _cachedSpeed.Length();
        for (var t = 0f; t <= _zipConfig.AccelerationDuration;)
        {
            yield return null;
            t += FrameTime;
            speed = _zipConfig.AccelerationPattern.Evaluate(t / _zipConfig.AccelerationDuration) * topSpeed;
            UnitBody.Velocity = direction * speed;

            // A near hold is reached before the speed is.
            if (Vector3.Dot(TargetPosition - UnitBody.Position, direction) > speed * FrameTime)
            {
                UnitBody.ApplyVelocity(FrameTime);
            }
        }

        speed = MathF.Max(speed, SlowestFlight);
        _isJumpOut = _currentButtonState == ButtonState.Hold && Data.ActivatedJump;
        var distance = DistanceToTarget;
        if (distance > _zipConfig.CompleteFlyDistance)
        {
            yield return Cruise(direction * (distance - _zipConfig.CompleteFlyDistance), speed);
        }

        yield return Land(MathF.Min(_zipConfig.CompleteFlyDistance, DistanceToTarget) / speed * _zipConfig.LandTimeScale);
    }

    private IEnumerator Cruise(Vector3 offset, float speed)
    {
        var start = UnitBody.Position;
        var direction = offset.Normalized();
        var duration = offset.Length() / speed;

        // A car that comes towards him is reached sooner.
        for (var t = 0f; t <= duration && Vector3.Dot(TargetPosition - UnitBody.Position, direction) > _zipConfig.CompleteFlyDistance;)
        {
            yield return null;
            t += FrameTime;
            UpdateZipState();

            // Also the last step is a whole one: cut short where the landing begins, it would be a frame of standing still.
            UnitBody.ForceMoveTo(start + offset * (t / duration));
        }
    }

    private IEnumerator Land(float duration)
    {
        var start = UnitBody.Position;
        ZipAnimation.ShowFlyStyle(Unit.Animator, _zipConfig);
        FlattenForward();
        for (var t = 0f; t <= duration;)
        {
            yield return null;
            t += FrameTime;
            UpdateZipState();
            var share = Math.Clamp(_zipConfig.LandingPattern.Evaluate(t / duration), 0f, 1f);
            UnitBody.ForceMoveTo(Vector3.Lerp(start, TargetPosition, share));
        }

        if (UnitBody.Transform is { } body)
        {
            body.Position = TargetPosition;
        }

        Unit.Animator.SetAnimatorFloat(ZipAnimation.ZipStateParameter, 1f);
    }

    /// <summary>Near the anchor the model prepares to perch, unless the hero jumps on.</summary>
    private void UpdateZipState()
    {
        var distance = DistanceToTarget;
        if (distance <= _zipConfig.CompleteFlyDistance && !_isJumpOut)
        {
            Unit.Animator.SetAnimatorFloat(ZipAnimation.ZipStateParameter, 1f - distance / _zipConfig.CompleteFlyDistance);
        }
    }

    private IEnumerator JumpOut()
    {
        yield return StateMachine.Enter<PlayAnimation, AnimatorTriggerInfo>(Data.JumpAnimation).Play();
        while (_jumpOut.IsPlaying)
        {
            yield return null;
        }
    }

    private IEnumerator Stay()
    {
        if (_target.Transform is { } surface)
        {
            UnitUtils.SetWalkingSurface(Unit, surface);
            _targetFollower.Stop();
            yield return null;
        }
    }

    private void PushOff()
    {
        // Only the way to the hold is known to be free.
        UnitBody.IsTrigger = false;
        UnitUtils.RestoreLayer(Unit);
        UnitBody.Gravity = true;
        var (sin, cos) = MathF.SinCos(Data.JumpAngle * Maths.DegreesToRadians);
        var direction = UnitBody.Forward.Flat().Normalized() * cos + Maths.Up * sin;
        UnitBody.Velocity = direction * MathF.Max(_cachedSpeed.Length(), Data.JumpMinimalSpeed);
        _jumpOut.Start(LeaveHold());
    }

    private IEnumerator LeaveHold()
    {
        for (var t = 0f; t <= JumpOutDuration;)
        {
            yield return null;
            t += FrameTime;
            UnitBody.ApplyVelocity(FrameTime);
        }
    }

    private void FlattenForward()
    {
        var forward = UnitBody.Forward.Flat().Normalized();
        if (!forward.IsZero())
        {
            UnitBody.Forward = forward;
        }
    }

    private void ShootWeb(HumanBone hand)
    {
        var web = _zipConfig is { SpawnWebData: { } spawn, DestroyWebData: { } destroy }
            ? webSpawner.Spawn(spawn, destroy)
            : webSpawner.Spawn();
        web.Shoot(Unit.Animator.GetBone(hand) ?? UnitBody.Transform!, _generatedTarget!);
        web.OnSpawnComplete += () => web.Destroy(Data.WebLifetime);
    }
}
