namespace Skyline.Content.Effects;

/// <summary>Keys of the particle effects.</summary>
public static class EffectTags
{
    public const string Hit = "hitEffect";
    public const string HeavyHit = "heavyHitEffect";
    public const string WebHit = "hitWebEffect";
    public const string WebEnd = "webEndEffect";
    public const string HeroChange = "heroChangeEffect";
    public const string Shockwave = "shockwaveEffect";
    public const string Explosion = "explosionEffect";

    public const string Heal = "healthEffect";
    public const string Vampirism = "vampirismEffect";
    public const string Defend = "defendEffect";
    public const string DustLand = "dustLandEffect";
    public const string DustJump = "dustJumpEffect";
    public const string CollectCash = "collectCashEffect";
    public const string PistolFlash = "pistolFlash";
    public const string RifleFlash = "rifleFlash";
}
