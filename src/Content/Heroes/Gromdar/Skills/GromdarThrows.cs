using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Content.Characters;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Effects;
using Skyline.Content.Heroes.Gromdar.Clips;
using Skyline.Content.Heroes.Gromdar.Effects;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Engine.Animation;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Effects;
using Skyline.Presentation.Input;
using Skyline.Skills.Combat.Ground;
using Skyline.Skills.Combat.Throws;
using Skyline.Units.Attributes;
using Skyline.Utilities.Pools;

namespace Skyline.Content.Heroes.Gromdar.Skills;

/// <summary>What Gromdar tears out of the street and throws.</summary>
public sealed class GromdarThrows
{
    private const string Projectile = "Stone";
    private const float Range = 30f;

    private readonly Lazy<ItemModel> _stone = new(static () => new ItemModels()["Stone"]);

    public GromdarThrows()
    {
        Stone = Throw("GromdarStone", size: 1.1f, cooldown: 3f, Hit(ComboHits.Light(new AnimatorTriggerInfo(), 18f, hit: 0)), splash: 6f);
        Boulder = Throw("GromdarBoulder", size: 2.1f, cooldown: 10f, Hit(ComboHits.Final(new AnimatorTriggerInfo(), 34f)), splash: 16f);
    }

    public StoneThrowSkillModel Stone { get; }

    /// <summary>Bowls over whoever stands before its target. While the next one is not ready, he throws stones.</summary>
    public StoneThrowSkillModel Boulder { get; }

    public GroundDustThrowSkillModel Gravel { get; } = new()
    {
        Key = "Gromdar",
        SkillFamily = SkillFamilies.Special,
        UseButtonTrigger = ButtonState.Tap | ButtonState.Hold,
        BreakPriority = HitPriority.Heavy,
        ChargeCooldown = 6f,
        SearchConfig = TargetSearches.FromTheGround(7f),
        ExtraSearchConfigs = [TargetSearches.NobodyOnTheGround()],
        GroundDustThrowAnimation = GromdarAnimations.Scoop,
        SentDamage = ThreadHits.Daze(5f, seconds: 2.5f).InBox(5.5f, 7.5f, ahead: 3.75f).WithoutHitStop().With(GromdarSounds.Gravel),
    };

    public PoolableElementContainer CreatePool() => Projectiles.Pool(Projectile, defaultLifetime: 2f, () =>
    {
        var stone = _stone.Value.Instantiate();
        stone.Add(
            new ParticleEffect(DustParticles.Cloud(0, 0.5f) with { Rate = 30f, Size = (0.2f, 0.4f), Duration = 1f, IsLooping = true }));
        return stone;
    });

    private static DamageObject Hit(DamageObject hit)
    {
        hit.Effects.Effect = new EffectSelector(GromdarEffects.Rubble);
        return hit.WithoutHitStop().With(DamageAttributesUtility.Ranged).With(GromdarSounds.Crumble);
    }

    private StoneThrowSkillModel Throw(string key, float size, float cooldown, DamageObject damage, float splash)
    {
        var isBoulder = damage.HasAttributes(DamageAttributesUtility.KnockDown);
        return new StoneThrowSkillModel
        {
            Key = key,
            SkillFamily = SkillFamilies.Shoot,
            UseButtonTrigger = ButtonState.Press,
            BreakPriority = HitPriority.Heavy,
            ChargeCooldown = cooldown,
            SearchConfig = TargetSearches.FromTheGround(Range),
            ExtraSearchConfigs = [TargetSearches.NobodyOnTheGround()],
            EquipAnimation = GromdarAnimations.Dig[isBoulder ? 1 : 0],
            EquipEventName = GromdarThrowClips.Take,
            EquipPreset = HeldProps.Create(key, new Vector3(0f, -0.25f - 0.25f * size, 0f), () => BuildStone(size)),
            ThrowStoneAnimation = GromdarAnimations.Hurl[isBoulder ? 1 : 0],
            ThrowStoneEventName = AnimatorEventsConfig.THROW,
            TargetBone = HumanBone.Chest,
            SentDamage = damage,
            SplashDamage = new DamageObject(damage) { Data = new DamageData(damage.Data) { Damage = splash } },
            SplashRadius = 1.5f * size,
            ProjectileName = Projectile,
            Lifetime = 1.4f,
            ProjectileSpeed = isBoulder ? 24f : 32f,
            DestroyOnHit = !isBoulder,
        };
    }

    private SceneObject BuildStone(float size)
    {
        var stone = _stone.Value.Instantiate();
        stone.LocalScale = new Vector3(size);
        return stone;
    }
}
