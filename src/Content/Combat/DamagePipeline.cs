using System.Numerics;
using Skyline.Combat.Counters;
using Skyline.Combat.Handlers;
using Skyline.Combat.Handlers.Modificators;
using Skyline.Combat.Reactions;
using Skyline.Combat.Senders;
using Skyline.Combat.Senders.Modificators;
using Skyline.Configuration.Settings;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Quillon.Skills;
using Skyline.Content.Heroes.Shared;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Effects;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;
using Skyline.Units.Presets;
using Skyline.Units.Services;
using Skyline.Units.Stats;
using Skyline.Utilities.Haptics;

namespace Skyline.Content.Combat;

/// <summary>The sender and handler chains that every hit passes through.</summary>
public static class DamagePipeline
{
    private static readonly IUnitCondition IsDyingFighter = new UnitAndCondition
    {
        AndConditions =
        [
            AttributeConditions.Has(UnitAttributesUtility.IsBot), AttributeConditions.Has(UnitAttributesUtility.Dying),
            AttributeConditions.LacksAll(UnitAttributesUtility.StaticUnit),
        ],
    };

    /// <summary>Damage modifiers run before the hit is delivered.</summary>
    public static UnitDamageSendersConfig CreateSenders() => new()
    {
        PlayerHandlers =
        [
            new(nameof(CalculationsDamageSender)),
            new(nameof(CritDamageSender)),
            new(nameof(FocusMultiplierDamageSender)),
            new(nameof(DamageAttributeModificatorSender)),
            new(nameof(DamageModificatorSender)),
            new(nameof(VampirismDamageSender)),
            new(nameof(StoreLastTargetDamageSender)),
            new(nameof(AnimatorDamageSender)),
            new(nameof(HitDamageSender)),
        ],
        ModificationConfigs =
        [
            Shocks.CreateDurationRule(),
            OnBaseAttacks(AttributeConditions.Has(UnitAttributesUtility.EquippedMeleeWeapon), Harder(StatsUtility.BASE_DAMAGE)),
            OnBaseAttacks(new HasLifeStealCondition(), Harder(StatsUtility.BASE_DAMAGE)),
            OnBaseAttacks(
                AttributeConditions.Has(UnitAttributesUtility.BrassKnuckles), Harder(StatsUtility.GADGET_BRASS_KNUCKLES_DAMAGE_INCREASE)),
            OnBaseAttacks(
                AttributeConditions.Has(UnitAttributesUtility.BannedTechnique),
                new BannedTechniqueModificator { Reactions = [new StunnReactionData { StunnAnimation = Triggers.Stun,
                    RecoveryDuration = 2f }] }),
        ],
        EnemyHandlers =
        [
            new(nameof(CalculationsDamageSender)),
            new(nameof(StoreLastTargetDamageSender)),
            new(nameof(AnimatorDamageSender)),
            new(nameof(HitDamageSender)),
        ],
    };

    /// <summary>
    /// The hit is stored before health is subtracted, because death reads it. The hit stop comes later, or it would block the slow motion
    /// of a kill.
    /// </summary>
    public static UnitDamageHandlersConfig CreateHandlers() => new()
    {
        Handlers =
        [
            new CanTakeDamageHandlerBuilder(),
            new ReflectiveShieldDamageHandlerBuilder(),
            new StoreHitDataHandlerBuilder(),
            new InterruptHandlerBuilder(),
            new InterruptModificatorHandlerBuilder { Condition = AttributeConditions.Has(UnitAttributesUtility.StaticUnit) },

            // The counter passives hear this event and set the attributes that the rules below ask for.
            new FireDamageEventHandlerBuilder(),
            new CounterAttackHandlerBuilder(),
            .. CreateDefenceRules(),
            new SetDirectionHandlerBuilder(),
            // The last shake wins, so the attack's own shake follows the generic one.
            new ImpactEffectsHandlerBuilder(),
            new HitEffectHandlerBuilder(),
            new HitFlashHandlerBuilder(),
            new SoundEffectHandlerBuilder(),
            new ZoomEffectHandlerBuilder(),
            new SubtractHealthHandlerBuilder(),
            new ComboKillHandlerBuilder(),
            new SlowMotionEffectHandlerBuilder(),
            new AttackModificationHandlerBuilder
            {
                // A flinch would snap a lying unit upright in one frame.
                HandlerName = "The lying stay down",
                AllowedUnitAttributesCondition = AttributeConditions.Has(UnitAttributesUtility.Laying),
                TriggerDamageCondition = new DamageAttributesAndCondition(),
                Modificators =
                    [new DamageAttributeAttacksModificatorData { AddAttributes = [DamageAttributesUtility.CanAttackLayingTargets] }],
            },
            new HitLyingUnitHandlerBuilder { ProlongLyingDuration = true },
            // His death has ended the attack that the blow wouldn't have: without a reaction he would go through its motions.
            new InterruptModificatorHandlerBuilder { Condition = IsDyingFighter, NewInterruptState = true },
            // An uninterrupted skill would move the body together with the reaction.
            new LaunchNextWhenInterruptHandlerBuilder(),
            new ReactionsQueueStartHandlerBuilder(),
            new KnockDownReactionStartHandlerBuilder(),
            new HitReactionStartHandlerBuilder(),
        ],
    };

    private static AttackModificationHandlerBuilder[] CreateDefenceRules() =>
    [
        new()
        {
            HandlerName = "Shields turn hits",
            AllowedUnitAttributesCondition = AttributeConditions.Has(UnitAttributesUtility.MeleeBlocking),
            TriggerDamageCondition = new DamageAttributesAndCondition(),
            Modificators = [new DamageValueAttackModificatorData { ExpressionMultiplication = 0f }, new DoNotPlayEffectsModificatorData()],
        },
        new()
        {
            HandlerName = "Brutes only flinch",
            AllowedUnitAttributesCondition = AttributeConditions.Has(UnitAttributesUtility.IgnoreKnockDown),
            TriggerDamageCondition = new DamageAttributeCondition { Attribute = DamageAttributesUtility.KnockDown },
            Modificators =
            [
                new ClearReactionAttacksModificatorData(),
                new DamageAttributeAttacksModificatorData { RemoveAttributes = [DamageAttributesUtility.KnockDown] },
            ],
        },
        new()
        {
            HandlerName = "Knockdowns disarm",
            AllowedUnitAttributesCondition = AttributeConditions.Has(UnitAttributesUtility.EquippedMeleeWeapon),
            TriggerDamageCondition = new DamageAttributeCondition { Attribute = DamageAttributesUtility.KnockDown },
            Modificators = [new DisarmModificator()],
        },
        new()
        {
            HandlerName = "The lying don't spin round",
            AllowedUnitAttributesCondition = AttributeConditions.Has(UnitAttributesUtility.Laying),
            TriggerDamageCondition = new DamageAttributesAndCondition(),
            Modificators = [new DamageAttributeAttacksModificatorData { AddAttributes = [DamageAttributesUtility.DisableFacing] }],
        },
    ];

    /// <summary>The second and the last third of full focus each add a tenth.</summary>
    public static FocusMultiplicationConfig CreateFocus()
    {
        var third = new AttackPowerSettings().AttackPowerForUltimate / 300f;
        return new FocusMultiplicationConfig
        {
            FocusMultiplications =
            [
                new FocusMultiplication { FocusBordes = new Vector2(third, 2f * third), Multiplication = 1.1f },
                new FocusMultiplication { FocusBordes = new Vector2(2f * third, 1f), Multiplication = 1.2f },
            ],
        };
    }

    /// <summary>Subtle, because it plays on every hit.</summary>
    public static ImpactEffectsSettings CreateImpact() => new()
    {
        HapticEffectSettings = new HapticEffectSettings
        {
            DamageAmplitudeCurve = Curve.Smooth((0f, 0.2f), (40f, 1f)),
            HapticEffectPreset = new HapticEffectPreset(HapticPreset.LightImpact),
        },
        HitZoomEffect = new ZoomSettings { Duration = 0.16f, Zoom = 0.25f, ZoomCurve = Curve.Smooth((0f, 0f), (0.25f, 1f), (1f, 0f)) },
        HitShakeEffect = new EulerShakeSettings
        {
            Duration = 0.18f, Scale = 0.5f, RotateCurve = Curve.Smooth((0f, 1f), (0.4f, -0.6f), (1f, 0f)),
        },
        EnemyDeadSlowMotionSettings = new SlowMotionSettings
        {
            Duration = 0.3f, ScaleCurve = Curve.Smooth((0f, 0.1f), (0.5f, 0.2f), (1f, 1f)),
        },
        SlowMotionOnEachKill = true,
    };

    public static CombatMessageTypeDecoder CreateMessageTypes() => new()
    {
        Decoders =
        [
            new CombatMessageTypeCondition(CombatMessageType.CriticalDamage, new CounterReactionLaunchCondition
            {
                AllowedUnitAttributesCondition = new UnitAndCondition(),
                TriggerDamageCondition = new DamageAttributeCondition { Attribute = DamageAttributesUtility.ComboFinished },
            }),
        ],
    };

    private static ModificationConfig OnBaseAttacks(IUnitCondition attacker, AbstractDamageModificator modificator) => new()
    {
        Condition = attacker,
        DamageAttribute = new DamageAttributeCondition { Attribute = Combos.BaseAttack },
        Modificators = [modificator],
    };

    private static IncreaseDamageModificator Harder(string stat) =>
        new() { IncreaseState = stat, Effect = new EffectSelector(EffectTags.HeavyHit) };
}
