using Skyline.Combat.Projectiles;

namespace Skyline.Content.Effects;

/// <summary>Keys of the particle effects.</summary>
public static class EffectTags
{
    public const string Hit = SpawnerConstants.HitEffect;
    public const string HeavyHit = "heavyHitEffect";
    public const string Finish = "finishEffect";
    public const string WebHit = SpawnerConstants.HitWebEffect;
    public const string WebEnd = SpawnerConstants.WebEndEffect;
    public const string HeroChange = "heroChangeEffect";
    public const string Shockwave = "shockwaveEffect";
    public const string Explosion = "explosionEffect";

    /// <summary>An explosion that is heard by itself, for whatever breaks without a blow or a projectile that sounds.</summary>
    public const string Detonation = "detonationEffect";

    public const string Heal = SpawnerConstants.HealthEffect;
    public const string Vampirism = SpawnerConstants.VampirismEffect;
    public const string Defend = SpawnerConstants.DefendEffect;
    public const string DustLand = SpawnerConstants.DustLandEffect;
    public const string RollLanding = "rollLandingEffect";
    public const string HardLanding = "hardLandingEffect";
    public const string Entrance = "entranceEffect";
    public const string DustJump = SpawnerConstants.DustJumpEffect;
    public const string CollectCash = SpawnerConstants.DollarCollectEffect;
    public const string PistolFlash = "pistolFlash";
    public const string RifleFlash = "rifleFlash";
}
