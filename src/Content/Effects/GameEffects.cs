using Skyline.Content.Audio;
using Skyline.Content.City.Water;
using Skyline.Content.Combat.Weapons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Effects;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Effects;

/// <summary>Templates and pools of all particle effects.</summary>
public static class GameEffects
{
    private const float LargeRing = 3f;

    /// <summary>Effects attached to a unit.</summary>
    public static EffectsDictionaryStorage CreateEffects(params IEnumerable<EffectsDictionaryStorage.EffectContainer> more) => new(
    [
        Attached(EffectTags.Hit, ImpactParticles.Hit, front: ImpactParticles.Core(0.5f)),
        Attached(EffectTags.HeavyHit, ImpactParticles.HeavyHit, front: ImpactParticles.Core(0.8f)),
        Attached(EffectTags.Finish, ImpactParticles.Finish, front: ImpactParticles.Core(1.3f), ground: ImpactParticles.FinishWave),
        Attached(EffectTags.WebHit, ImpactParticles.WebHit),
        Attached(EffectTags.WebEnd, ImpactParticles.WebEnd),
        new(EffectTags.HeroChange, new Template<EffectPoolableElement>(EffectTags.HeroChange, BuildHeroChange)),
        Attached(EffectTags.Shockwave, ImpactParticles.Shockwave),
        Attached(EffectTags.Explosion, ImpactParticles.Explosion),
        Attached(EffectTags.Detonation, ImpactParticles.Explosion, sound: WeaponSounds.Explosion),
        .. more,
    ]);

    /// <summary>World-space effects and other pooled objects.</summary>
    public static Template<PoolsManager> CreatePools(params PoolableElementContainer[] things) => new("Pools", () =>
    {
        var pools = new SceneObject("Pools");
        pools.Add(new PoolsManager
        {
            Storage = new PoolableElementsStorage(
            [
                Pooled(EffectTags.Heal, PickupParticles.Heal, Sounds.Heal),
                Pooled(EffectTags.Vampirism, PickupParticles.Vampirism),
                Pooled(EffectTags.CollectCash, PickupParticles.CollectCash),
                Pooled(EffectTags.Shockwave, ImpactParticles.Shockwave),
                Pooled(EffectTags.Explosion, ImpactParticles.Explosion),
                Pooled(EffectTags.Defend, ImpactParticles.Defend),
                Pooled(EffectTags.DustLand, DustParticles.Landing),
                Pooled(EffectTags.RollLanding, DustParticles.RollLanding),
                Pooled(EffectTags.HardLanding, DustParticles.HardLanding),
                Pooled(WaterEffects.SplashTag, WaterEffects.SplashParticles, WaterEffects.Splash),
                Pooled(WaterEffects.StepTag, WaterEffects.StepParticles, WaterEffects.Wade),
                Pooled(EffectTags.Entrance, DustParticles.Entrance),
                Pooled(EffectTags.DustJump, DustParticles.Jump),
                Pooled(EffectTags.PistolFlash, ImpactParticles.MuzzleFlash(0.5f)),
                Pooled(EffectTags.RifleFlash, ImpactParticles.MuzzleFlash(0.8f)),
                .. things,
            ]),
        });
        return pools;
    });

    /// <summary>An effect for hits and effect presets.</summary>
    /// <param name="front">Drawn on top of everything.</param>
    /// <param name="ground">Spreads on the ground below.</param>
    public static EffectsDictionaryStorage.EffectContainer Attached(
        string tag, ParticleSettings[] plans, ParticleSettings? front = null, string? sound = null, ParticleSettings[]? ground = null) =>
        new(tag, new Template<EffectPoolableElement>(tag, () =>
        {
            var lifetime = LifetimeOf([.. plans, .. ground ?? []]);
            var effect = Build(tag, plans, new EffectPoolableElement { Lifetime = lifetime }, front, sound);
            if (ground is not null)
            {
                var layer = new SceneObject("Ground", effect).Add(new OnGround()).Object;
                Array.ForEach(ground, plan => layer.Add(new ParticleEffect(plan)));
            }

            return effect;
        }));

    /// <summary>An effect that is shown at a position.</summary>
    public static PoolableElementContainer Pooled(string tag, ParticleSettings[] plans, string? sound = null) =>
        new(tag, new Template<ProgressivePoolObject>(
            tag, () => Build(tag, plans, new ProgressivePoolObject { HideTime = LifetimeOf(plans) }, sound: sound)));

    /// <summary>Spawned at the feet, but has to cover the whole hero.</summary>
    private static SceneObject BuildHeroChange()
    {
        var effect = Build(EffectTags.HeroChange, [], new EffectPoolableElement { Lifetime = LifetimeOf(PickupParticles.HeroChange) });
        effect.Add(new EffectSound(Sounds.HeroChange));
        var waist = new SceneObject("Waist", effect) { LocalPosition = Maths.Up };
        Array.ForEach(PickupParticles.HeroChange, plan => AddLayer(waist, plan));
        return effect;
    }

    private static SceneObject Build(
        string tag, ParticleSettings[] plans, AbstractPoolableElement element, ParticleSettings? front = null, string? sound = null)
    {
        var effect = new SceneObject(tag);
        effect.Add(element);
        Array.ForEach(plans, plan => AddLayer(effect, plan));
        if (front is not null)
        {
            effect.Add(new ParticleEffect(front) { IsOnTop = true });
        }

        if (sound is not null)
        {
            effect.Add(new EffectSound(sound));
        }

        return effect;
    }

    private static void AddLayer(SceneObject effect, ParticleSettings plan)
    {
        // The ground would cut a large upright ring off in a straight line.
        var isLargeRing = plan is { Shape: EffectShape.Ring, IsFlat: false, Size.Most: > LargeRing };
        effect.Add(new ParticleEffect(plan) { IsOnTop = isLargeRing });
    }

    /// <summary>Until the last particle is gone.</summary>
    private static float LifetimeOf(ParticleSettings[] plans) => plans.Max(static plan => plan.Duration + plan.Lifetime.Most) + 0.05f;
}
