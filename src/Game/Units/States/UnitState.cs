/*
 * Holds a unit's changing values: health, attack power, absorb points, threat, input directions
 * and control. Many of its booleans mirror attributes: each attribute change runs Derive, which
 * copies the flags into properties, so that readers need no lookup. Health, attack power, absorb
 * points and the battle state are reactive properties that outsiders can only read; they change
 * through the methods here or through Derive. InitHealthLimit must run before health can be
 * received or normalized.
 */
using System.Numerics;
using Skyline.Configuration.Settings;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;
using Skyline.Units.Attributes;
using Skyline.Units.Presets;

namespace Skyline.Units.States;

/// <inheritdoc cref="IUnitState"/>
public sealed class UnitState : IUnitState
{
    private const float SmallestAbsorbChange = 0.1f;

    private readonly ReactiveProperty<int> _health = new(0);
    private readonly ReactiveProperty<int> _healthLimit = new(0);
    private readonly ReactiveProperty<float> _attackPower = new(0f);
    private readonly ReactiveProperty<bool> _inBattle = new(false);
    private readonly ReactiveProperty<float> _absorbHealth = new(0f);
    private readonly IAttackPowerConfiguration _attackPowerConfiguration;

    public UnitState(IUnitSettings settings, IAttackPowerConfiguration attackPowerConfiguration)
    {
        _attackPowerConfiguration = attackPowerConfiguration;
        Attributes = new UnitAttributesState(settings.CalculatedConditions);
        Attributes.OnAttributesChanged += Derive;
        // The attributes evaluated their rules before Derive was subscribed, so the first state
        // must be read by hand. It also sets the flags that are true by absence, such as
        // IsOnGround.
        Derive();
    }

    public event Action? OnThreatChanged;

    public event Action<float>? OnReceiveAttackPower;

    public event Action<float>? OnSpendAttackPower;

    public event Action<int>? OnHealthStageChange;

    public IUnitAttributesState Attributes { get; }

    public IReadOnlyReactiveProperty<int> Health => _health;

    public IReadOnlyReactiveProperty<int> HealthLimit => _healthLimit;

    public IReadOnlyReactiveProperty<float> AttackPower => _attackPower;

    public float Threat { get; private set; }

    public IReadOnlyReactiveProperty<bool> InBattle => _inBattle;

    public IReadOnlyReactiveProperty<float> AbsorbHealth => _absorbHealth;

    /// <summary>
    /// Read from the configuration at each use, so a changed cap counts from the next gain.
    /// </summary>
    public int AttackPowerForUltimate => _attackPowerConfiguration.AttackPowerForUltimate;

    public SceneObject? WalkingSurface { get; set; }

    /// <summary>
    /// The cast avoids integer division: 50 of 200 gives 0.25, not 0. Before a limit is set, 0 of 0
    /// gives NaN; health stored beyond the limit gives more than 1.
    /// </summary>
    public float HealthNormalized => (float)_health.Value / _healthLimit.Value;

    public bool IsOnGround { get; private set; }

    public bool IsClimbing { get; private set; }

    public bool IsMoving { get; private set; }

    public bool IsWallRunning { get; private set; }

    public UnitControl Control
    {
        // The cinematic attribute overrides the stored value without replacing it: Talk set
        // earlier applies again when the cinematic ends.
        get => IsCinematicPlaying ? UnitControl.Cutscene : field;
        set;
    }

    public bool DisableSkillInput { get; set; }

    public bool DisableMovementInput { get; set; }

    public bool PrepareForClimbing { get; private set; }

    public bool PrepareForWallRunning { get; private set; }

    public bool IsSitting { get; private set; }

    public bool IsCinematicPlaying { get; private set; }

    public Vector2 PureStickDirection { get; set; }

    public Vector2 StickDirection { get; set; }

    public Vector2 MoveDirection { get; set; }

    public Vector2 LookDirection { get; set; }

    public float MoveSpeed { get; set; }

    public bool HasAgro { get; set; }

    public bool FloatInAir { get; set; }

    public bool GlidingInAir { get; set; }

    public bool ReadyToRunAcceleration { get; private set; }

    public bool CanUseSkills { get; private set; }

    public bool WallRunningJumping { get; private set; }

    public int HealthStage
    {
        get;
        set
        {
            field = value;
            OnHealthStageChange?.Invoke(value);
        }
    }

    public float AttractivenessAsTarget { get; set; } = 1f;

    public void InitHealthLimit(int maxHp)
    {
        _health.Value = maxHp;
        _healthLimit.Value = maxHp;
    }

    /// <summary>
    /// Stores the value without the cap and without raising OnReceiveAttackPower.
    /// </summary>
    public void InitAttackPower(float power) => _attackPower.Value = power;

    /// <summary>
    /// With a limit of 100, 90 plus 30 gives 100. Health that SetHealth put above the limit also
    /// drops to it here.
    /// </summary>
    public void ReceiveHealth(int health) => _health.Value = Math.Min(_health.Value + health, _healthLimit.Value);

    /// <summary>
    /// Stops at 0: spending 50 of 20 leaves 0, not -30.
    /// </summary>
    public void SpendHealth(int health) => _health.Value = Math.Max(_health.Value - health, 0);

    public void ReceiveAttackPower(float attackPower)
    {
        // The capped value is stored before the event, so a listener that reads AttackPower finds
        // the result: 90 plus 30 under a cap of 100 reads as 100.
        _attackPower.Value = Math.Min(_attackPower.Value + attackPower, AttackPowerForUltimate);
        OnReceiveAttackPower?.Invoke(attackPower);
    }

    public void SpendAttackPower(float attackPower)
    {
        _attackPower.Value = Math.Max(_attackPower.Value - attackPower, 0f);
        OnSpendAttackPower?.Invoke(attackPower);
    }

    public void SetHealth(int newHealth) => _health.Value = newHealth;

    public void SetThreat(float amount)
    {
        Threat = amount;
        OnThreatChanged?.Invoke();
    }

    public void ResetThreat() => SetThreat(0f);

    public void SetAbsorbHealth(float amount)
    {
        // A negative amount counts as 0, so damage beyond the remaining points ends the shield.
        amount = Math.Max(amount, 0f);
        // A remainder below the change threshold must still be spent, or the shield would never end.
        if (amount == 0f || MathF.Abs(_absorbHealth.Value - amount) >= SmallestAbsorbChange)
        {
            // From 5, a request for 4.95 is dropped and 5 stays, while 4.8 is stored.
            _absorbHealth.Value = amount;
        }
    }

    /// <summary>
    /// Reads each flag again, because the event does not say which attribute changed. Being
    /// subscribed first, it runs before other listeners, which therefore find these properties up
    /// to date.
    /// </summary>
    private void Derive()
    {
        PrepareForWallRunning = Attributes.Has(UnitAttributesUtility.BeginWallRunning);
        IsWallRunning = Attributes.Has(UnitAttributesUtility.WallRunning);
        PrepareForClimbing = Attributes.Has(UnitAttributesUtility.BeginClimbing);
        WallRunningJumping = Attributes.Has(UnitAttributesUtility.WallRunningJump);
        IsClimbing = Attributes.Has(UnitAttributesUtility.Climbing);
        IsMoving = Attributes.Has(UnitAttributesUtility.Moving);
        // The attribute marks the air, so standing on the ground is its absence; CanUseSkills is
        // inverted in the same way.
        IsOnGround = !Attributes.Has(UnitAttributesUtility.InAir);
        IsCinematicPlaying = Attributes.Has(UnitAttributesUtility.CinematicPlaying);
        // This property and the next two also have public setters; a value written there lasts
        // only until the next attribute change.
        HasAgro = Attributes.Has(UnitAttributesUtility.HasAgro);
        FloatInAir = Attributes.Has(UnitAttributesUtility.FloatInAir);
        GlidingInAir = Attributes.Has(UnitAttributesUtility.GlidingInAir);
        ReadyToRunAcceleration = Attributes.Has(UnitAttributesUtility.RunAccelerationReady);
        IsSitting = Attributes.HasAny(UnitAttributesUtility.SittingAttributes);
        _inBattle.Value = Attributes.HasAny(UnitAttributesUtility.InBattleAttributes);
        CanUseSkills = !Attributes.Has(UnitAttributesUtility.DisableSkills);
    }
}
