using Skyline.Content.Combat;
using Skyline.Content.Heroes.Shared.Movement;
using Skyline.Movement.Machines;
using Skyline.Presentation.Input;
using Skyline.Skills.Framework;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;
using Skyline.Units.Presets;

namespace Skyline.Content.Characters.Units;

/// <summary>What all units can do in which state.</summary>
public static class SharedUnitSettings
{
    private static readonly UnitAttribute[] Helpless =
    [
        UnitAttributesUtility.Dying, UnitAttributesUtility.Dead, UnitAttributesUtility.Stunned, UnitAttributesUtility.Laying,
        UnitAttributesUtility.StandingUp, UnitAttributesUtility.FlyingUp, UnitAttributesUtility.FlyingDown,
        UnitAttributesUtility.LaunchingUp,
    ];

    /// <summary>What a hero keeps when his body is replaced.</summary>
    private static readonly UnitAttribute[] Lasting =
    [
        UnitAttributesUtility.InBattle, UnitAttributesUtility.ForceInBattle, UnitAttributesUtility.InDelivery,
        UnitAttributesUtility.HasCustomScenarioBehaviour, UnitAttributesUtility.DisableSkills,
    ];

    public static UnitSettings Create(MovementStateMachineFactoryConfiguration movement) => new()
    {
        CanTakeDamage = new UnitAndCondition
        {
            AndConditions =
            [
                AttributeConditions.CanBeHurt,
                // A crowd would never let a felled hero get up again.
                new UnitOrCondition
                {
                    OrConditions =
                    [
                        AttributeConditions.Has(UnitAttributesUtility.IsBot),
                        AttributeConditions.LacksAll(UnitAttributesUtility.Laying, UnitAttributesUtility.StandingUp),
                    ],
                },
            ],
        },
        CanDamagePierce = new CanPierceDamageCondition
        {
            AttributesCondition = AttributeConditions.Has(UnitAttributesUtility.Laying),
            AttackCondition = new DamageAttributeCondition { Attribute = DamageAttributesUtility.CanAttackLayingTargets },
        },
        CanRunSkill = AttributeConditions.LacksAll(
            [
                .. Helpless, UnitAttributesUtility.Spawning, UnitAttributesUtility.TakingDamage, UnitAttributesUtility.DisableSkills,
                UnitAttributesUtility.CinematicPlaying,
            ]),
        CanMove = AttributeConditions.LacksAll([.. Helpless, UnitAttributesUtility.TakingDamage, UnitAttributesUtility.Landing]),
        SkillFamilyAvailabilitySet =
        [
            // A dodge or a gadget can cancel hit stun, and a web can cancel a landing.
            new SkillFamilyAvailabilitySettings
            {
                FamilySet = [SkillFamilies.Evade, SkillFamilies.Gadget, SkillFamilies.WebSwing, SkillFamilies.WebZip],
                IsAvailable = AttributeConditions.LacksAll(Helpless),
            },

            // The fall after a dodge in the air ends in a swing, a zip or a flight; the one after a blow doesn't.
            new SkillFamilyAvailabilitySettings
            {
                FamilySet = [SkillFamilies.WebSwing, SkillFamilies.WebZip, SkillFamilies.Jump],
                IsAvailable = new UnitAndCondition
                {
                    AndConditions =
                    [
                        AttributeConditions.Has(UnitAttributesUtility.Falling),
                        AttributeConditions.LacksAll(Helpless.Except([UnitAttributesUtility.FlyingDown])),
                    ],
                },
            },

            // A hero whom a crowd throws about or has felled needs the ultimate most.
            new SkillFamilyAvailabilitySettings
            {
                FamilySet = [SkillFamilies.Ultimate],
                IsAvailable = AttributeConditions.LacksAll([.. UnitAttributesUtility.DeadAttributes, UnitAttributesUtility.Stunned]),
            },
        ],
        MovementStateMachineConfig = movement,
        MaxFallSpeed = MovementTuning.MaxFallSpeed,
        GravityAcceleration = MovementTuning.Gravity,
        AttributesToSaveForCharacter = Lasting,
        AttributesToExcludeForSkin = [.. UnitAttributesUtility.All.Except(Lasting)],
    };
}
