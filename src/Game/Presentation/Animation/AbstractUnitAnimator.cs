using System.Numerics;
using Skyline.Combat.Reactions;
using Skyline.Combat.Weapons;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Events;
using Skyline.Utilities.Diagnostics;
using Skyline.Utilities.Randomness;

namespace Skyline.Presentation.Animation;

/// <summary>The animator layer of a humanoid unit. It lives on the object that the clips animate.</summary>
public abstract partial class AbstractUnitAnimator : Component, IUnitAnimator
{
    private const string TakeHitKey = "TakeHit";
    private const string SetReactionStatusKey = "ReactionSetStatus";

    /// <summary>Smaller changes of a value that changes every frame can't be seen.</summary>
    private const float SmallestChange = 0.01f;

    private static readonly int MovementSpeedKey = Animator.HashName("MovementSpeed");
    private static readonly int CrouchAnimationKey = Animator.HashName("IsCrouch");
    private static readonly int FreeKey = Animator.HashName(UnitAnimatorUtility.IsFree);

    private static readonly int[] Triggers = Array.ConvertAll(
        [
            UnitAnimatorUtility.HitTrigger, UnitAnimatorUtility.DefendTrigger, UnitAnimatorUtility.DefendTransitionTrigger,
            UnitAnimatorUtility.EvasionTrigger, UnitAnimatorUtility.DeathTrigger, UnitAnimatorUtility.DeathTrigger2,
            UnitAnimatorUtility.SetWeaponTrigger, UnitAnimatorUtility.StandUpTrigger, UnitAnimatorUtility.INTERRUPT_TRIGGER,
        ],
        Animator.HashName);

    private static readonly UnitAttribute[] WallRunningAttributes =
        [UnitAttributesUtility.WallRunning, UnitAttributesUtility.BeginWallRunning];

    private static readonly UnitAttribute[] DangerSenseBlockerAttributes =
    [
        UnitAttributesUtility.Invulnerable, UnitAttributesUtility.Invisible, UnitAttributesUtility.Evading, UnitAttributesUtility.Jump,
    ];

    private static readonly UnitAttribute[] HeldAttributes =
    [
        UnitAttributesUtility.TakingDamage, UnitAttributesUtility.Stunned, UnitAttributesUtility.FlyingUp, UnitAttributesUtility.FlyingDown,
        UnitAttributesUtility.Laying, UnitAttributesUtility.StandingUp, UnitAttributesUtility.Dying, UnitAttributesUtility.Dead,
    ];

    private static readonly UnitAttribute[] BlockRefreshStyleAttributes =
        [UnitAttributesUtility.CinematicPlaying, UnitAttributesUtility.OnPillar];

    private readonly ReactiveProperty<bool> _invisible = new();
    private readonly SpecialIdles _idles;
    private Animator? _animator;
    private IUnit? _unit;
    private IUnitIK? _ik;
    private IThrustersSystem? _thrusters;
    private IWingsSuit? _wings;
    private float _movementSpeed;
    private float _movementSpeedCorrector;
    private float _climbSpeed;
    private float _forwardTilt;
    private bool _isClimbing;
    private Vector2 _movementDirection;

    protected AbstractUnitAnimator() => _idles = new SpecialIdles(this);

    public event Action<string>? AnimationEvent;

    public required UnitAnimatorPreset Preset { get; init; }

    /// <summary>What clip events switch on and off.</summary>
    public List<IAnimatorChildsSettings> BoneSettings { get; init; } = [];

    /// <summary>Shown above enemies whose attacks the player can sense.</summary>
    public DangerIndicator? DangerIndicator { get; init; }

    /// <summary>Idle seconds before a special idle plays.</summary>
    public float SwitchToSpecialIdleDelay { get; init; } = 2f;

    /// <summary>How much longer it then waits for the next time.</summary>
    public float InSpecialIdleDuration { get; init; } = 2f;

    /// <summary>Null for a preview model, as in a menu.</summary>
    public IUnit? Unit => _unit ??= Object.GetInParents<IUnit>();

    public AnimatorCulling AnimatorCullingMode
    {
        get => Animator?.Culling ?? default;
        set
        {
            if (Animator is { } animator)
            {
                animator.Culling = value;
            }
        }
    }

    public IUnitIK IK => _ik ??= Object.Get<UnitIK>() ?? Object.Add<UnitIK>();

    public IThrustersSystem? Thrusters => _thrusters ??= Object.Get<IThrustersSystem>();

    public IWingsSuit? Wings => _wings ??= Object.Get<IWingsSuit>();

    public bool IsExist => IsAlive && Animator.Exists();

    public float MovementSpeed
    {
        get => _movementSpeed;
        set => SetChanging(ref _movementSpeed, value, MovementSpeedKey);
    }

    public float MovementSpeedCorrector
    {
        get => _movementSpeedCorrector;
        set => SetChanging(ref _movementSpeedCorrector, value, UnitAnimatorUtility.MovementSpeedCorrectorParameterHash);
    }

    public float ClimbSpeed
    {
        get => _climbSpeed;
        set => SetChanging(ref _climbSpeed, value, UnitAnimatorUtility.ClimbSpeedParameterHash);
    }

    public bool IsClimbing
    {
        get => _isClimbing;
        set => SetAnimatorBool(UnitAnimatorUtility.IsClimbingParameterHash, _isClimbing = value);
    }

    public Vector2 MovementDirection
    {
        get => _movementDirection;
        set
        {
            _movementDirection = value;
            SetAnimatorFloat(UnitAnimatorUtility.MoveSideNameParameterHash, value.X);
            SetAnimatorFloat(UnitAnimatorUtility.MoveForwardNameParameterHash, value.Y);
        }
    }

    public float TurnSpeed
    {
        get => _movementDirection.X;
        set => SetAnimatorFloat(UnitAnimatorUtility.MoveSideNameParameterHash, _movementDirection.X = value);
    }

    public float ForwardTilt
    {
        get => _forwardTilt;
        set => SetAnimatorFloat(UnitAnimatorUtility.ForwardTiltNameParameterHash, _forwardTilt = value);
    }

    public bool ApplyRootMotion
    {
        get => Animator is { AppliesRootMotion: true };
        set
        {
            if (Animator is { } animator)
            {
                animator.AppliesRootMotion = value;
            }
        }
    }

    public Vector3 DeltaPosition => Animator?.RootDelta ?? Vector3.Zero;

    public Quaternion RootRotation => Animator?.RootRotation ?? Quaternion.Identity;

    public IReadOnlyReactiveProperty<bool> Invisible => _invisible;

    public float AnimatorSpeed
    {
        get => Animator?.Speed ?? 0f;
        set
        {
            if (Animator is { } animator)
            {
                animator.Speed = value;
            }
        }
    }

    /// <summary>The engine's animator.</summary>
    protected Animator? Animator => (_animator ??= Object.Get<Animator>()).Exists() ? _animator : null;

    public float GetAnimatorFloat(int parameter) => Animator?.GetFloat(parameter) ?? 0f;

    public float GetAnimatorFloat(string parameter) => Animator?.GetFloat(parameter) ?? 0f;

    public bool GetAnimatorBool(int parameter) => Animator?.GetBool(parameter) ?? false;

    public void SetAnimatorBool(string parameter, bool value) => Animator?.SetBool(parameter, value);

    public void SetAnimatorBool(int parameter, bool value) => Animator?.SetBool(parameter, value);

    public void SetAnimatorFloat(int parameter, float value) => Animator?.SetFloat(parameter, value);

    public void SetAnimatorInt(int parameter, int value) => Animator?.SetInt(parameter, value);

    public void SetThreat(float amount) => DangerIndicator?.SetThreat(amount);

    public void HandleAction(string actionName) => _idles.Interrupt();

    public void UnitReactionStateChanged(IUnitReaction reaction, SkillStatus status) => HandleAction(SetReactionStatusKey);

    public void SetStyles(UnitAnimationsStyle style, bool startTrigger)
    {
        _idles.Keep(style);
        if (!Object.IsActiveInScene)
        {
            return;
        }

        RefreshStyle();
        if (startTrigger)
        {
            ToggleTrigger(UnitAnimatorUtility.IdleStyleTrigger);
        }

        Animator?.Refresh();
    }

    public void SetWeaponType(WeaponEquipType hands, bool startTrigger)
    {
        SetAnimatorInt(UnitAnimatorUtility.SetWeaponIndexParameterHash, WeaponIndexOf(hands));
        if (startTrigger)
        {
            ToggleTrigger(UnitAnimatorUtility.SetWeaponTrigger);
        }
    }

    public float GetDuration(AnimatorTriggerInfo info) => Preset.GetDuration(info.ParameterName, info.ParameterValue);

    public float GetDurationAfterHit(AnimatorTriggerInfo info) => Preset.GetDurationAfterHit(info.ParameterName, info.ParameterValue);

    public float SetTrigger(AnimatorTriggerInfo info) => SetTrigger(info.ParameterName, info.ParameterValue);

    public virtual float SetTrigger(string triggerName, int index)
    {
        var variant = FindVariant(triggerName, index);
        Animator?.SetInt(triggerName + "Id", variant);
        ToggleTrigger(triggerName);
        return Preset.GetDuration(triggerName, variant);
    }

    public float TakeHit(int index)
    {
        index = index < 0 ? Random(Preset.DefaultHits) : index;
        SetAnimatorInt(UnitAnimatorUtility.HitIndexParameterHash, index);
        ToggleTrigger(UnitAnimatorUtility.HitTrigger);
        return Preset.GetDuration(UnitAnimatorUtility.HitTrigger, index);
    }

    public void Death(bool enable, int index)
    {
        if (enable)
        {
            ToggleTrigger(UnitAnimatorUtility.DeathTrigger2);
        }

        SetAnimatorBool(UnitAnimatorUtility.DeathParameterHash, enable);
        SetAnimatorInt(UnitAnimatorUtility.DeathIndexParameterHash, index < 0 ? Random(Preset.DefaultDeaths) : index);
    }

    public void InterruptToIdle()
    {
        if (Unit?.State.Attributes.Has(UnitAttributesUtility.Dead) != true)
        {
            ToggleTrigger(UnitAnimatorUtility.INTERRUPT_TRIGGER);
        }
    }

    public void ToggleTrigger(string triggerName) => Animator?.SetTrigger(triggerName);

    public void ResetTrigger(int trigger) => Animator?.ResetTrigger(trigger);

    public void ResetTrigger(string triggerName) => Animator?.ResetTrigger(triggerName);

    public void ResetAllTriggers() => Array.ForEach(Triggers, ResetTrigger);

    public void RegisterAnimatorEvent(Action<string> listener) => AnimationEvent += listener;

    public void UnregisterAnimatorEvent(Action<string> listener) => AnimationEvent -= listener;

    public void AnimatorEvent(string name)
    {
        AnimationEvent?.Invoke(name);
        if (name.Length == 0)
        {
            return;
        }

        foreach (var settings in BoneSettings)
        {
            if (settings.EnableKey == name)
            {
                settings.Enable(Unit);
            }

            if (settings.DisableKey == name)
            {
                settings.Disable(Unit);
            }
        }
    }

    protected override void OnEnabled()
    {
        _idles.Start();
        if (Unit is { } unit)
        {
            unit.Events.Subscribe<TakeDamageSignal>(OnTakeDamage);
            unit.State.Attributes.OnAttributesChanged += AttributesChanged;
        }

        AttributesChanged();
    }

    protected override void OnDisabled()
    {
        if (Unit is { } unit)
        {
            unit.State.Attributes.OnAttributesChanged -= AttributesChanged;
            unit.Events.Unsubscribe<TakeDamageSignal>(OnTakeDamage);
        }
    }

    private static int Random(int[] variants) => variants[RandomServiceProvider.GetDefault().Range(0, variants.Length)];

    private static int WeaponIndexOf(WeaponEquipType hands) => hands switch
    {
        WeaponEquipType.Right or WeaponEquipType.Left => 1,
        WeaponEquipType.TwoHanded => 2,
        _ => 0,
    };

    private void SetChanging(ref float current, float value, int parameter)
    {
        if (MathF.Abs(value - current) > SmallestChange)
        {
            SetAnimatorFloat(parameter, current = value);
        }
    }

    /// <summary>The asked variant, or any other where the clips have none of that number.</summary>
    private int FindVariant(string trigger, int index)
    {
        if (Preset.TriggerDurations.Find(trigger) is not { } pack || pack.Find(index) is not null)
        {
            return index;
        }

        DevLogs.LogWarning($"[AbstractUnitAnimator] Can't find trigger {trigger} with index {index}");
        var last = Math.Max(pack.Durations.Count - 1, 1);
        return pack.Durations[RandomServiceProvider.GetDefault().Range(0, last)].Index;
    }

    private void RefreshStyle()
    {
        if (_idles.CurrentStyle is { } style)
        {
            SetAnimatorInt(UnitAnimatorUtility.IdleStyleIndexParameterHash, style.Idle);
            SetAnimatorInt(UnitAnimatorUtility.MoveStyleTriggerParameterHash, style.MoveStyle);
        }
    }

    private void OnTakeDamage(TakeDamageSignal signal)
    {
        if (signal.IsInterrupt)
        {
            HandleAction(TakeHitKey);
        }
    }

    private void AttributesChanged()
    {
        if (Unit?.State.Attributes is not { } attributes)
        {
            return;
        }

        var isInvisible = attributes.Has(UnitAttributesUtility.Invisible);
        _invisible.Value = isInvisible;
        foreach (var renderer in ActiveRenderers)
        {
            renderer.IsVisible = !isInvisible;
        }

        DangerIndicator?.SetActiveIcons(!attributes.HasAny(DangerSenseBlockerAttributes));
        Unit.Shadow?.ChangeVisibility(
            !isInvisible && !attributes.Has(UnitAttributesUtility.InAir) && !attributes.HasAny(WallRunningAttributes));
        SetAnimatorBool(CrouchAnimationKey, attributes.Has(UnitAttributesUtility.Crouch));
        SetAnimatorBool(FreeKey, !attributes.HasAny(HeldAttributes));
        if (!attributes.HasAny(BlockRefreshStyleAttributes))
        {
            RefreshStyle();
        }

        _idles.StopIfBusy();
    }
}
