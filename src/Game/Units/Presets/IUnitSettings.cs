using Skyline.Movement.Machines;
using Skyline.Skills.Framework;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;

namespace Skyline.Units.Presets;

/// <summary>The rules that all units share.</summary>
public interface IUnitSettings
{
    IUnitCondition CanTakeDamage { get; }

    ICanPierceDamageCondition CanDamagePierce { get; }

    IUnitCondition CanRunSkill { get; }

    IReadOnlyList<SkillFamilyAvailabilitySettings> SkillFamilyAvailabilitySet { get; }

    IUnitCondition CanMove { get; }

    ICalculatedUnitAttributeCondition[] CalculatedConditions { get; }

    /// <summary>Nothing reads it.</summary>
    IAttributeCondition? BlockRigidbody { get; }

    /// <summary>Nothing reads it.</summary>
    IAttributeCondition? BlockZAxisRigidbody { get; }

    MovementStateMachineFactoryConfiguration MovementStateMachineConfig { get; }

    float MaxFallSpeed { get; }

    /// <summary>In metres per second squared.</summary>
    float GravityAcceleration { get; }

    /// <summary>What another hero takes over and a revived one keeps. All else ends with its owner.</summary>
    IReadOnlyList<UnitAttribute> AttributesToSaveForCharacter { get; }

    /// <summary>What a hero loses by changing its skin.</summary>
    IReadOnlyList<UnitAttribute> AttributesToExcludeForSkin { get; }
}
