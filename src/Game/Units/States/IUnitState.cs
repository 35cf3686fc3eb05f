using System.Numerics;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Scenes;

namespace Skyline.Units.States;

/// <summary>A unit's mutable state.</summary>
public interface IUnitState
{
    event Action? OnThreatChanged;

    /// <summary>Raised with the requested amount, not the amount gained.</summary>
    event Action<float>? OnReceiveAttackPower;

    /// <inheritdoc cref="OnReceiveAttackPower"/>
    event Action<float>? OnSpendAttackPower;

    /// <summary>Raised on every write, even of the same value.</summary>
    event Action<int>? OnHealthStageChange;

    IUnitAttributesState Attributes { get; }

    IReadOnlyReactiveProperty<int> Health { get; }

    IReadOnlyReactiveProperty<int> HealthLimit { get; }

    /// <summary>The focus that a unit gains by hitting and spends on its strongest skills.</summary>
    IReadOnlyReactiveProperty<float> AttackPower { get; }

    /// <summary>How near the unit's next hit is to the player, 0 to 1.</summary>
    float Threat { get; }

    IReadOnlyReactiveProperty<bool> InBattle { get; }

    /// <summary>Shield points absorbed before health is lost.</summary>
    IReadOnlyReactiveProperty<float> AbsorbHealth { get; }

    /// <summary>The most attack power that a unit can hold.</summary>
    int AttackPowerForUltimate { get; }

    /// <summary>What the unit stands on, if that may move.</summary>
    SceneObject? WalkingSurface { get; set; }

    float HealthNormalized { get; }

    bool IsOnGround { get; }

    bool IsClimbing { get; }

    bool IsMoving { get; }

    bool IsWallRunning { get; }

    /// <summary>
    /// Whoever takes a hero out of the player's hands sets it, beside the input that he disables. Skills may be disabled for other reasons.
    /// </summary>
    UnitControl Control { get; set; }

    bool DisableSkillInput { get; set; }

    bool DisableMovementInput { get; set; }

    bool PrepareForClimbing { get; }

    bool PrepareForWallRunning { get; }

    /// <summary>Perched or crouching.</summary>
    bool IsSitting { get; }

    bool IsCinematicPlaying { get; }

    /// <summary>The raw stick: x right, y up.</summary>
    Vector2 PureStickDirection { get; set; }

    /// <summary>The camera-relative stick direction, as world x and z.</summary>
    Vector2 StickDirection { get; set; }

    /// <summary>Where the unit is asked to go: x and z of the world.</summary>
    Vector2 MoveDirection { get; set; }

    Vector2 LookDirection { get; set; }

    float MoveSpeed { get; set; }

    bool HasAgro { get; set; }

    bool FloatInAir { get; set; }

    bool GlidingInAir { get; set; }

    bool ReadyToRunAcceleration { get; }

    bool CanUseSkills { get; }

    bool WallRunningJumping { get; }

    int HealthStage { get; set; }

    /// <summary>Enemies multiply their interest in this unit by it.</summary>
    float AttractivenessAsTarget { get; set; }

    /// <summary>Sets the health and its limit.</summary>
    void InitHealthLimit(int maxHp);

    void InitAttackPower(float power);

    /// <summary>Heals up to the limit.</summary>
    void ReceiveHealth(int health);

    void SpendHealth(int health);

    void ReceiveAttackPower(float attackPower);

    void SpendAttackPower(float attackPower);

    /// <summary>Stores a value as it is, also beyond the limit.</summary>
    void SetHealth(int newHealth);

    void SetThreat(float amount);

    void ResetThreat();

    void SetAbsorbHealth(float amount);
}
