using Skyline.Movement.Machines;
using Skyline.Skills.Framework;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Units.Presets;

/// <inheritdoc cref="IUnitSettings"/>
public sealed class UnitSettings : IUnitSettings
{
    private ICalculatedUnitAttributeCondition[]? _cachedCalculatedConditions;

    public required IUnitCondition CanTakeDamage { get; init; }

    public required ICanPierceDamageCondition CanDamagePierce { get; init; }

    public required IUnitCondition CanRunSkill { get; init; }

    public IReadOnlyList<SkillFamilyAvailabilitySettings> SkillFamilyAvailabilitySet { get; init; } = [];

    public required IUnitCondition CanMove { get; init; }

    public List<CalculatedUnitAttributeCondition> CalculatedConditions { get; init; } = [];

    /// <summary>Nothing reads it.</summary>
    public IAttributeCondition? BlockRigidbody { get; init; }

    /// <summary>Nothing reads it.</summary>
    public IAttributeCondition? BlockZAxisRigidbody { get; init; }

    public MovementStateMachineFactoryConfiguration MovementStateMachineConfig { get; init; } = new();

    public float MaxFallSpeed { get; init; }

    public float GravityAcceleration { get; init; }

    public IReadOnlyList<UnitAttribute> AttributesToSaveForCharacter { get; init; } = [];

    public IReadOnlyList<UnitAttribute> AttributesToExcludeForSkin { get; init; } = [];

    ICalculatedUnitAttributeCondition[] IUnitSettings.CalculatedConditions => _cachedCalculatedConditions ??= [.. CalculatedConditions];
}
