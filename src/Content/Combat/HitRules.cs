using System.Numerics;
using Skyline.App.Settings;
using Skyline.Combat.Counters;
using Skyline.Combat.Handlers;
using Skyline.Combat.Senders;
using Skyline.Engine.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Units.Attributes;
using Skyline.Units.Conditions;
using Skyline.Units.Presets;
using Skyline.Units.Services;
using Skyline.Utilities.Haptics;

namespace Skyline.Content.Combat;

/// <summary>The way of every hit, from the attacker to the victim.</summary>
public static class HitRules
{
    /// <summary>Whatever changes the damage comes before the victims take it.</summary>
    public static UnitDamageSendersConfig MakeSenders() => new()
    {
        PlayerHandlers =
        [
            nameof(CalculationsDamageSender),
            nameof(CritDamageSender),
            nameof(FocusMultiplierDamageSender),
            nameof(DamageAttributeModificatorSender),
            nameof(DamageModificatorSender),
            nameof(VampirismDamageSender),
            nameof(StoreLastTargetDamageSender),
            nameof(AnimatorDamageSender),
            nameof(HitDamageSender),
        ],
        EnemyHandlers =
            [nameof(CalculationsDamageSender), nameof(StoreLastTargetDamageSender), nameof(AnimatorDamageSender), nameof(HitDamageSender)],
    };

    /// <summary>
    /// A death reads the stored hit, so that comes before the loss of health. A blow's short stop comes after it: it would keep
    /// the slow motion of a kill from starting.
    /// </summary>
    public static UnitDamageHandlersConfig MakeHandlers() => new()
    {
        Handlers =
        [
            new DamageHandlerBuilder<CanTakeDamageHandler>(),
            new DamageHandlerBuilder<ReflectiveShieldDamageHandler>(),
            new DamageHandlerBuilder<StoreHitDataHandler>(),
            new DamageHandlerBuilder<InterruptHandler>(),
            new DamageHandlerBuilder<CounterAttackHandler>(),
            new DamageHandlerBuilder<SetDirectionHandler>(),
            new DamageHandlerBuilder<FireDamageEventHandler>(),
            new DamageHandlerBuilder<HitEffectHandler>(),
            new DamageHandlerBuilder<HitFlashHandler>(),
            new DamageHandlerBuilder<SoundEffectHandler>(),
            new DamageHandlerBuilder<ImpactEffectsHandler>(),
            new DamageHandlerBuilder<ZoomEffectHandler>(),
            new DamageHandlerBuilder<SubtractHealthHandler>(),
            new DamageHandlerBuilder<SlowMotionEffectHandler>(),
            new HitLyingUnitHandlerBuilder { ProlongLyingDuration = true },
            new DamageHandlerBuilder<ReactionsQueueStartHandler>(),
            new DamageHandlerBuilder<KnockDownReactionStartHandler>(),
            new DamageHandlerBuilder<HitReactionStartHandler>(),
        ],
    };

    public static FocusMultiplicationConfig MakeFocus() => new()
    {
        FocusMultiplications =
        [
            new FocusMultiplication { FocusBordes = new Vector2(0.33f, 0.66f), Multiplication = 1.1f },
            new FocusMultiplication { FocusBordes = new Vector2(0.66f, 1f), Multiplication = 1.2f },
        ],
    };

    /// <summary>Short and small, because it comes with every blow.</summary>
    public static ImpactEffectsSettings MakeImpact() => new()
    {
        HapticEffectSettings = new HapticEffectSettings
        {
            DamageAmplitudeCurve = Curve.Smooth((0f, 0.2f), (40f, 1f)),
            HapticEffectPreset = new HapticEffectPreset(HapticPreset.LightImpact),
        },
        HitZoomEffect = new ZoomSettings { Duration = 0.16f, Zoom = 0.25f, ZoomCurve = Curve.Smooth((0f, 0f), (0.25f, 1f), (1f, 0f)) },
        HitShakeEffect =
            new EulerShakeSettings { Duration = 0.18f, Scale = 0.5f, RotateCurve = Curve.Smooth((0f, 1f), (0.4f, -0.6f), (1f, 0f)) },
        EnemyDeadSlowMotionSettings =
            new SlowMotionSettings { Duration = 0.3f, ScaleCurve = Curve.Smooth((0f, 0.1f), (0.5f, 0.2f), (1f, 1f)) },
        SlowMotionOnEachKill = true,
    };

    public static CombatMessagesViewSettings MakeMessages() => new()
    {
        TypesDecoder = new CombatMessageTypeDecoder
        {
            Decoders =
            [
                new CombatMessageTypeCondition(CombatMessageType.CriticalDamage, new CounterReactionLaunchCondition
                {
                    AllowedUnitAttributesCondition = new UnitAndCondition(),
                    TriggerDamageCondition = new DamageAttributeCondition { Attribute = DamageAttributesUtility.ComboFinished },
                }),
            ],
        },
    };
}
