using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Combat;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Tolvark.Clips;
using Skyline.Content.Heroes.Tolvark.Effects;
using Skyline.Engine.Animation;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat;
using Skyline.Skills.Combat.Rockets;
using Skyline.Skills.Combat.Weapons;
using Skyline.Units.Attributes;

namespace Skyline.Content.Heroes.Tolvark.Skills;

/// <summary>Tolvark's own torpedoes and his cutting beam. Those of his drones are in <see cref="TolvarkGadgets"/>.</summary>
public sealed class TolvarkArsenal
{
    private const float Range = 34f;

    /// <summary>Fired on the move, also from the air: one for a tap, up to four for three.</summary>
    public RocketShootSkillModel Torpedo { get; } = new()
    {
        Key = "Tolvark",
        SkillFamily = SkillFamilies.Shoot,
        UseButtonTrigger = ButtonState.Tap | ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        AllowRun = true,
        MaxCharges = 3,
        ChargeCooldown = 4.5f,
        TreatChargesAsCooldown = false,
        SearchConfig = TargetSearches.Around(Range),
        ExtraSearchConfigs = [TargetSearches.Nobody(AttributeConditions.IsAlive)],
        Combo = new ComboModel { Attacks = [.. Enumerable.Range(0, 3).Select(static i => Blast(TolvarkAnimations.Launch[i], 8f))] },
        AnimationDurationScale = 0.8f,
        SpawnConfigs =
        [
            new(TolvarkShootClips.Right, [HumanBone.RightHand]),
            new(TolvarkShootClips.Left, [HumanBone.LeftHand]),
            new(TolvarkShootClips.Both, [HumanBone.RightHand, HumanBone.LeftHand]),
        ],
        ProjectileName = TolvarkGear.Torpedo,
        ExplosionEffect = TolvarkEffects.TorpedoBurst,
        ExplosionOnCarEffect = EffectTags.Explosion,
        Lifetime = 2.5f,
        ProjectileSpeed = 36f,
        CarBodyOffset = new Vector3(0f, 0.9f, 0f),
        HasSplash = true,
        SplashRadius = 1.5f,
        SplashTriggerDistance = 0.8f,
    };

    public RocketRainSkillModel Salvo { get; } = Rain("TolvarkFour", TolvarkAnimations.Salvo[0]);

    /// <summary>Has a magazine of its own: the salvo of four is still there while it reloads.</summary>
    public RocketRainSkillModel Broadside { get; } = Rain("TolvarkSix", TolvarkAnimations.Salvo[1]);

    public LaserSkillModel Beam { get; } = new()
    {
        Key = "Tolvark",
        SkillFamily = SkillFamilies.Gadget,
        UseButtonTrigger = ButtonState.Press,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 14f,
        SearchConfig = TargetSearches.Within(CuttingBeam.Length, TargetSearches.StandsFirm, TargetSearches.IsOnFeet),
        ExtraSearchConfigs = [TargetSearches.Nobody(TargetSearches.StandsFirm)],
        LaserDuration = 2.2f,
        LaserDistance = CuttingBeam.Length,
        LaserLayer = CombatLayers.Enemies | CombatLayers.Cover,
        EnableLaserAnimationEvent = TolvarkShootClips.BeamOn,
        DisableLaserAnimationEvent = TolvarkShootClips.BeamOff,
        RotationSpeed = 70f,
        LaserEffect = TolvarkEffects.Beam,
        Combo = new ComboModel { Attacks = [Blast(TolvarkAnimations.Beam[1], 3f).With(TolvarkSounds.Sizzle)] },
        AnimationBegin = TolvarkAnimations.Beam[0],
        AnimationLoop = TolvarkAnimations.Beam[1],
        AnimationComplete = TolvarkAnimations.Beam[2],
    };

    internal static DamageObject Blast(AnimatorTriggerInfo animation, float damage) =>
        ComboHits.Light(animation, damage, hit: 1).WithoutHitStop().With(DamageAttributesUtility.Ranged).With(TolvarkSounds.TorpedoBlast);

    private static RocketRainSkillModel Rain(string key, AnimatorTriggerInfo animation) => new()
    {
        Key = key,
        SkillFamily = SkillFamilies.Shoot,
        UseButtonTrigger = ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 14f,
        SearchConfig = TargetSearches.Around(Range),
        ExtraSearchConfigs = [TargetSearches.Nobody(AttributeConditions.IsAlive)],
        Combo = new ComboModel
        {
            UseSingleAnimation = true,
            SingleAnimation = animation,
            Attacks =
            [
                Blast(animation, 8f),
                ComboHits.Final(animation, 9f).WithoutHitStop().With(DamageAttributesUtility.Ranged).With(TolvarkSounds.TorpedoBlast),
            ],
        },
        RightRocketShootAnimationEvent = TolvarkShootClips.Right,
        LeftRocketShootAnimationEvent = TolvarkShootClips.Left,
        BothRocketsShootAnimationEvent = TolvarkShootClips.Both,
        ProjectileName = TolvarkGear.Torpedo,
        ProjectileExplosionEffect = TolvarkEffects.TorpedoBurst,
        ProjectileLifetime = 2.5f,
        ProjectileSpeed = 30f,
        ProjectileExtraRotationWithNoTarget = new Vector3(6f, 0f, 0f),
        RocketSpreadRadius = 1.4f,
        SplashTriggerDistance = 0.7f,
        SplashRadius = 2.8f,
    };
}
