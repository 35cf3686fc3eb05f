using Skyline.Combat.Damage;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Clips;
using Skyline.Content.Characters.Models;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Combat;
using Skyline.Content.Combat.Weapons;
using Skyline.Content.Enemies.Shared;
using Skyline.Engine.Animation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units.Presets;

namespace Skyline.Content.Enemies.Thug;

/// <summary>The crowd: bare fists, many and soft.</summary>
public sealed class ThugDefinition : EnemyDefinition
{
    public static readonly UnitId Red = new("City_Melee_GangRed");
    public static readonly UnitId Blue = new("City_Melee_GangBlue");
    public static readonly UnitId Green = new("City_Melee_GangGreen");
    public static readonly UnitId Chinatown = new("Chinatown_Melee");

    public override IReadOnlyList<Appearance> Appearances { get; } =
    [
        new(Red.ToString(), static () => new ThugDesign(ThugDesign.Red, SkinTones.Light)),
        new(Blue.ToString(), static () => new ThugDesign(ThugDesign.Blue, SkinTones.Brown)),
        new(Green.ToString(), static () => new ThugDesign(ThugDesign.Green, SkinTones.Bronze)),
        new(Chinatown.ToString(), static () => new CanalThugDesign()),
    ];

    public override int Health => 50;

    public override AnimationSet CreateAnimations(CommonAnimations common) => WithStance(common, ThugClips.Stance, ThugClips.Swagger).On(
        ThugClips.Swing,
        common.Clips[ThugClips.Right], common.Clips[ThugClips.OpeningRight], common.Clips[ThugClips.OpeningLeft],
        common.Clips[ThugClips.Flurry]);

    public override UnitPreset CreateUnit(Avatar avatar, Armory armory)
    {
        var id = new UnitId(avatar.Name);
        var attack = id == Chinatown
            ? EnemyAttacks.Flurry("Flurry", HitPriority.Light, Swing(3, 8f, hit: 2), Swing(3, 8f, hit: 3), Swing(3, 9f, hit: 1))
            : EnemyAttacks.Melee("Swings", HitPriority.Light, SwingsOf(id));
        return Preset(avatar, Physique.Light, EnemyBehaviours.Melee(
            EnemyTactics.Crowd(), cooldown: 1.5f, AttackSeries.Of(attack, EnemyAttacks.MeleeRange)));
    }

    /// <summary>A city gang's colour tells how many swings to expect.</summary>
    private static DamageObject[] SwingsOf(UnitId id) =>
        id == Red ? [Swing(0, 14f, hit: 0)]
        : id == Blue ? [Swing(2, 9f, hit: 3), Swing(0, 11f, hit: 0)]
        : [Swing(1, 8f, hit: 2), Swing(2, 8f, hit: 3), Swing(0, 10f, hit: 0)];

    private static DamageObject Swing(int variant, float damage, int hit) => ComboHits.Light(ThugClips.Swing[variant], damage, hit);
}
