using System.Collections;
using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Input;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Skills.Traversal.Walls;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.States;
using Skyline.Utilities.Geometry;
using Skyline.Utilities.Randomness;

namespace Skyline.Skills.Traversal.Swinging;

/// <summary>
/// Web swinging. From the ground the hero jumps first; in the air he attaches to an anchor ahead, swings, and is launched when the button
/// is released, the swing ends or he meets a wall. Holding the button chains swings.
/// </summary>
public sealed class WebSwingingSkill : AbstractActiveSkill<WebSwingingSkillModel>
{
    /// <summary>Who gets on with less than this share of his speed is held up by an obstacle.</summary>
    private const float BlockedShare = 0.25f;

    /// <summary>Seconds for which an obstacle may hold up a swing; one that is only grazed lets go sooner.</summary>
    private const float MaxBlockedTime = 0.3f;

    /// <summary>
    /// The share of the speed limit that counts as a swing's highest speed at most. A strand cuts a long fall to the limit at once, which
    /// isn't the loss of speed that ends a swing.
    /// </summary>
    private const float HighestPeak = 1.1f;

    private readonly int _swingAngleKey;
    private readonly IWebPositionProvider _webPositionProvider;
    private readonly ICameraManager _cameraManager;
    private readonly SwingDebugSettings _debugSettings;
    private readonly SwingStrands _strands;
    private ButtonState _btnState;
    private WebSwingHand _lastHand;
    private WebSwingPoint? _selectedSwingPoint;
    private JumpSkill? _jump;
    private IPendulum? _pendulum;
    private Vector3 _cachedVelocity;
    private bool _isSittingOnPillar;
    private float _peakSpeed;
    private float _blockedTime;
    private float _animatorAngleState;

    public WebSwingingSkill(
        IUnit unit,
        WebSwingingSkillModel data,
        IConfigProviderService configProviderService,
        IWebPositionProvider webPositionProvider,
        IWebSpawner webSpawner,
        ICameraManager cameraManager,
        SwingDebugSettings debugSettings)
        : base(unit, data, configProviderService)
    {
        _swingAngleKey = Animator.HashName(data.SwingAngleStateKey);
        _webPositionProvider = webPositionProvider;
        _cameraManager = cameraManager;
        _debugSettings = debugSettings;
        _strands = new SwingStrands(unit, data, webSpawner);
    }

    private static SceneObject? CameraTransform => Runtime.Current.Cameras.Output.Object;

    private static IRandomService RandomService => RandomServiceProvider.GetDefault();

    private IUnitAttributesState Attributes => Unit.State.Attributes;

    private bool IsYVelocityValid => UnitBody.Velocity.Y <= Data.MaxYVelocityCondition;

    private bool IsOnGround => Unit.State.IsOnGround;

    private bool IsStuck => _blockedTime > MaxBlockedTime;

    private bool IsButtonReleased => _btnState == ButtonState.Release;

    private float AnimatorAngleState
    {
        get => _animatorAngleState;
        set
        {
            _animatorAngleState = value;
            Unit.Animator.SetAnimatorFloat(_swingAngleKey, value);
        }
    }

    public override bool IsAvailable(string family, ButtonState buttonState) =>
        IsReady(family, buttonState) && Data.RunSkillCondition?.IsPassed(Unit) != false;

    public override bool TryContinue(ButtonState buttonState)
    {
        _btnState = buttonState;
        return false;
    }

    protected override void OnBeforeUse(ButtonState buttonState)
    {
        _isSittingOnPillar = Attributes.Has(UnitAttributesUtility.OnPillar);
        _cachedVelocity = UnitBody.Velocity;
        Unit.Shadow?.ChangeVisibility(false);
    }

    protected override void OnUse(ButtonState buttonState)
    {
        Unit.CombatManager.ReactionManager.InterruptAll();
        _selectedSwingPoint = null;
        _btnState = UseTrigger;
        UnitBody.Velocity = _cachedVelocity;
        StartSkillSequence();
        Attributes.OnAttributesChanged += UpdateAttributes;
    }

    protected override IEnumerator SkillSequence()
    {
        if (IsOnGround)
        {
            Attributes.TryRemove(UnitAttributesUtility.ForceMoving);
            yield return JumpSequence();
            if (!IsUsed)
            {
                yield break;
            }

            TryUpdateWebHandle();
        }

        Attributes.TryApply(UnitAttributesUtility.WebSwinging);
        do
        {
            yield return FindAnchorSequence();
            if (_btnState is not (ButtonState.Hold or ButtonState.Press) || IsOnGround || _selectedSwingPoint is not { } anchor)
            {
                break;
            }

            _cameraManager.SetCamera(CameraType.WebSwing);
            _lastHand = anchor.Hand;
            yield return SwingSequence(anchor);
            if (_pendulum is not { } swing)
            {
                yield break;
            }

            _pendulum = null;
            yield return SwingReleaseSequence(swing.Angle);
            _selectedSwingPoint = null;
        }
        while (!IsButtonReleased && Data.AutoSwinging && !IsOnGround && IsUsed);

        SkillComplete();
    }

    protected override void OnInterrupt()
    {
        _jump?.Interrupt();
        _jump = null;
        _pendulum = null;
        base.OnInterrupt();
    }

    protected override void FinalizeSkill()
    {
        Unit.Shadow?.ChangeVisibility(true);
        Attributes.OnAttributesChanged -= UpdateAttributes;
        Attributes.TryRemove(UnitAttributesUtility.PlayingWebJumpAnimation);
        Attributes.TryRemove(UnitAttributesUtility.WebSwinging);
        _selectedSwingPoint = null;
        _strands.Despawn();
        _strands.DestroyAnchor();
    }

    /// <summary>A hero who comes down in the middle of a jump between two swings is back on the ground.</summary>
    private void UpdateAttributes()
    {
        if (IsOnGround && Attributes.Has(UnitAttributesUtility.PlayingWebJumpAnimation))
        {
            Interrupt();
        }
    }

    private IEnumerator JumpSequence()
    {
        _cameraManager.SetCamera(CameraType.WebSwing);
        _jump = new JumpSkill(Unit, Data.JumpModel, ConfigProvider);
        if (_isSittingOnPillar)
        {
            UnitBody.Velocity += UnitBody.Forward * Data.JumpFromPillarSpeed;
        }

        _jump.Use(ButtonState.None);
        Attributes.TryRemove(UnitAttributesUtility.OnPillar);
        yield return _jump.WaitUntilCompleteSkill();
        ApplyGravity(() => !IsYVelocityValid);
        while (!IsYVelocityValid && !TryStartWallRunning())
        {
            AirControl.Steer(Unit, CameraTransform, Data.JumpModel.RotateSpeed, Data.JumpModel.JoystickExtraSpeed);
            UnitBody.ApplyVelocity(Runtime.Current.Clock.FrameTime);
            UnitUtils.TurnVelocityToForward(Unit, UnitBody.Velocity);
            yield return null;
        }
    }

    /// <summary>Waits for the rise to end, then searches for an anchor while the hero falls.</summary>
    private IEnumerator FindAnchorSequence()
    {
        while (!IsYVelocityValid && !IsButtonReleased)
        {
            Attributes.TryApply(UnitAttributesUtility.PlayingWebJumpAnimation);
            yield return null;
        }

        while (_selectedSwingPoint is null && !IsOnGround && !IsButtonReleased)
        {
            TryUpdateWebHandle();
            if (_selectedSwingPoint is null)
            {
                // Before the wait: without it nothing moves the hero in the next frame.
                Attributes.TryApply(UnitAttributesUtility.PlayingWebJumpAnimation);
            }

            yield return null;
        }

        if (Attributes.Has(UnitAttributesUtility.PlayingWebJumpAnimation))
        {
            Attributes.TryRemove(UnitAttributesUtility.PlayingWebJumpAnimation);
            yield return null;
        }
    }

    private IEnumerator SwingSequence(WebSwingPoint anchor)
    {
        if (!IsUsed)
        {
            yield break;
        }

        UnitBody.Velocity = GetStartVelocity();
        var gravity = -Maths.Up * Unit.Settings.GravityAcceleration;
        var swing = _pendulum = new Pendulum(new PendulumSettings(gravity, Data));
        swing.Initialize(Unit, anchor.Position, _debugSettings);
        var timeToHang = _strands.Shoot(anchor);
        var isHanging = false;
        _peakSpeed = float.MinValue;
        _blockedTime = 0f;
        Runtime.Current.Tasks.Run(ApplyForces(swing), "The forces of a swing");
        Runtime.Current.Tasks.Run(
            SwingLean.Lean(Unit, anchor.Position, () => _pendulum == swing, () => _pendulum is not null && _pendulum != swing),
            "The lean of a swing");
        while (CanGoOn(swing))
        {
            var frameTime = Runtime.Current.Clock.FrameTime;
            var before = UnitBody.Position;
            swing.UpdatePosition(frameTime, CameraTransform?.Forward ?? Vector3.Zero, Unit.State.MoveDirection.ToVector3());
            var isBlocked = Vector3.Distance(before, UnitBody.Position) < UnitBody.Velocity.Length() * frameTime * BlockedShare;
            _blockedTime = isBlocked ? _blockedTime + frameTime : 0f;
            RotateUnitToVelocity(frameTime);
            if (isHanging)
            {
                AnimatorAngleState = Maths.MoveTowards(AnimatorAngleState, swing.Angle, frameTime * Data.AnimationAngleSpeed);
            }
            else if ((timeToHang -= frameTime) <= 0f)
            {
                isHanging = true;
                StartSwingAnimation(anchor.Hand, swing.Angle);
            }

            if (_debugSettings.DrawPathTrail)
            {
                SwingTrail.Mark(UnitBody.Position, _debugSettings.PathTrailDuration);
            }

            yield return null;
        }
    }

    private Vector3 GetStartVelocity()
    {
        var velocity = Data.ResetSpeed ? Vector3.Zero : UnitBody.Velocity * Data.SwingInitialSpeedScale;
        return velocity.Length() <= Data.VelocityMinimal ? velocity.Normalized() * Data.VelocityMinimal : velocity;
    }

    private async Task ApplyForces(IPendulum swing)
    {
        var runtime = Runtime.Current;
        while (CanGoOn(swing))
        {
            swing.CalculateForces(runtime.Clock.StepTime, Unit.State.StickDirection.ToVector3());
            await runtime.Tasks.Step();
        }
    }

    private bool CanGoOn(IPendulum swing) =>
        _pendulum == swing && IsUsed && Unit.IsExist && !IsButtonReleased && !IsStuck && !TryAutoReleaseWeb(swing)
        && !TryStartWallRunning();

    private bool TryAutoReleaseWeb(IPendulum swing)
    {
        var speed = UnitBody.Velocity.Length();
        _peakSpeed = MathF.Max(_peakSpeed, MathF.Min(speed, Data.VelocityLimit * HighestPeak));
        return Data.AutoSwinging
            && (swing.Angle >= Data.AngleForAutoWebSwinging || speed <= Data.SpeedDecreeseForAutoWebSwinging * _peakSpeed);
    }

    private bool TryStartWallRunning()
    {
        if (_btnState != ButtonState.Hold || !WallCatch.TryAround(Unit))
        {
            return false;
        }

        Interrupt();
        return true;
    }

    private IEnumerator SwingReleaseSequence(float angle)
    {
        _strands.Despawn();

        // Thrown on, he would only hang at the same obstacle again; a fall takes him below it.
        UnitBody.Velocity = IsStuck ? Vector3.Zero : Data.GetThrow(angle, UnitBody.Velocity);
        if (Data.GetCompleteConfig(angle, RandomService) is { } release)
        {
            Attributes.TryApply(UnitAttributesUtility.PlayingWebJumpAnimation);
            yield return Wait.Seconds(Unit.Animator.SetTrigger(release.ReleaseAnimation));
            Attributes.TryRemove(UnitAttributesUtility.PlayingWebJumpAnimation);
        }
    }

    private void RotateUnitToVelocity(float deltaTime)
    {
        var direction = UnitBody.Velocity.Flat();
        if (!direction.IsZero() && UnitBody.Transform is { } body)
        {
            body.Rotation = Maths.RotateTowards(body.Rotation, Maths.LookRotation(direction), Data.RotationSpeed * deltaTime);
        }
    }

    private void StartSwingAnimation(WebSwingHand hand, float angle)
    {
        if (!Unit.Animator.IsExist)
        {
            return;
        }

        AnimatorAngleState = angle;
        if (Data.GetSwingAnimationId(hand, RandomService) is { } animation)
        {
            Unit.Animator.SetAnimatorInt(Animator.HashName(animation.AnimatorTriggerKey + "Id"), animation.AnimatorTriggerId);
            Unit.Animator.ToggleTrigger(animation.AnimatorTriggerKey);
        }
    }

    /// <summary>Hands take turns where the street allows it.</summary>
    private void TryUpdateWebHandle()
    {
        var nextHand = _lastHand == WebSwingHand.Left ? WebSwingHand.Right : WebSwingHand.Left;
        _selectedSwingPoint = _webPositionProvider.GetPointForSwinging(UnitBody, nextHand) ?? _selectedSwingPoint;
    }
}
