using Skyline.Content.Sounds;
using Skyline.Engine.Drawing.Effects;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Effects;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Effects;

/// <summary>Templates and pools of all particle effects.</summary>
public static class GameEffects
{
    /// <summary>Effects attached to a unit.</summary>
    public static EffectsDictionaryStorage MakeEffects() => new(
    [
        On(EffectTags.Hit, Blows.Hit, front: Blows.Core(1.1f)),
        On(EffectTags.HeavyHit, Blows.HeavyHit, front: Blows.Core(2f)),
        On(EffectTags.ThreadHit, Blows.ThreadHit),
        On(EffectTags.ThreadEnd, Blows.ThreadEnd),
        new(EffectTags.HeroChange, new Template<EffectPoolableElement>(EffectTags.HeroChange, BuildHeroChange)),
        On(EffectTags.Shockwave, Blows.Shockwave),
        On(EffectTags.Explosion, Blows.Explosion),
    ]);

    /// <summary>World-space effects and other pooled objects.</summary>
    public static Template<PoolsManager> MakePools(params PoolableElementContainer[] things) => new("Pools", () =>
    {
        var pools = new SceneObject("Pools");
        pools.Add(new PoolsManager
        {
            Storage = new PoolableElementsStorage(
            [
                At(EffectTags.Heal, Signs.Heal, SoundName.Heal),
                At(EffectTags.Vampirism, Signs.Vampirism),
                At(EffectTags.CollectCash, Signs.CollectCash),
                At(EffectTags.Defend, Blows.Defend),
                At(EffectTags.DustLand, Dust.Landing),
                At(EffectTags.DustJump, Dust.Jump),
                At(EffectTags.PistolFlash, Blows.ShotFrom(0.5f)),
                At(EffectTags.RifleFlash, Blows.ShotFrom(0.8f)),
                .. things,
            ]),
        });
        return pools;
    });

    private static EffectsDictionaryStorage.EffectContainer On(string tag, ParticlePlan[] plans, ParticlePlan? front = null) => new(
        tag, new Template<EffectPoolableElement>(
            tag, () => Build(tag, plans, new EffectPoolableElement { Lifetime = SecondsOf(plans) }, front)));

    private static PoolableElementContainer At(string tag, ParticlePlan[] plans, string? sound = null) =>
        new(tag, new Template<ProgressivePoolObject>(tag, () =>
        {
            var effect = Build(tag, plans, new ProgressivePoolObject { HideTime = SecondsOf(plans) });
            if (sound is not null)
            {
                effect.Add(new EffectSound(sound));
            }

            return effect;
        }));

    /// <summary>Spawned at the feet, but has to cover the whole hero.</summary>
    private static SceneObject BuildHeroChange()
    {
        var effect = Build(EffectTags.HeroChange, [], new EffectPoolableElement { Lifetime = SecondsOf(Signs.HeroChange) });
        effect.Add(new EffectSound(SoundName.HeroChange));
        var waist = new SceneObject("Waist", effect) { LocalPosition = Maths.Up };
        Array.ForEach(Signs.HeroChange, plan => waist.Add(new ParticleEffect(plan)));
        return effect;
    }

    private static SceneObject Build(string tag, ParticlePlan[] plans, AbstractPoolableElement element, ParticlePlan? front = null)
    {
        var effect = new SceneObject(tag);
        effect.Add(element);
        foreach (var plan in plans)
        {
            effect.Add(new ParticleEffect(plan));
        }

        if (front is not null)
        {
            effect.Add(new ParticleEffect(front) { IsOnTop = true });
        }

        return effect;
    }

    /// <summary>Until the last particle is gone.</summary>
    private static float SecondsOf(ParticlePlan[] plans) => plans.Max(static plan => plan.Duration + plan.Lifetime.Most) + 0.05f;
}
