using Skyline.Configuration.Assets;
using Skyline.Content.Characters.Wardrobe;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Heroes.Shared.Threads;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Heroes.Valdric;

/// <summary>Valdric's portrait and skill icons.</summary>
internal static class ValdricIcons
{
    private const string Hexagon = "M66 24 L89 37 L89 63 L66 76 L43 63 L43 37 Z";
    private const string Flake = "M50 22 L50 78 M26 36 L74 64 M26 64 L74 36";

    public static IEnumerable<SpriteAsset> Create() =>
    [
        new(new("Skin.valdric_default"), Portrait()),
        new(new("Skill.ValdricAttack"), SkillIcons.Strike()),
        new(new("Skill.ValdricGliding"), Wings()),
        new(new("Skill.ValdricWallRun"), SkillIcons.WallRun()),
        new(new("Skill.ValdricEvasion"), SkillIcons.Evasion()),
        new(new("Skill.ValdricDashEscape"), Updraught()),
        new(new("Skill.ValdricAccelerator"), Icon("Tailwind").Stroke("M14 22 L42 50 L14 78 M52 22 L80 50 L52 78", 12f)),
        new(new("Skill.ValdricPowerSplash"), Icon("Drift").Stroke("M50 8 L50 66 M22 76 Q50 96 78 76 M4 62 L18 68 M96 62 L82 68", 9f)),
        new(new("Skill.ValdricShieldRain"), Shield()),
        new(new("Skill.ValdricThrowShield"), Icon("Heavy throw").Fill(Hexagon).Stroke("M36 16 Q-14 50 36 84 M20 86 L37 85 L32 68", 7f)),
        new(new("Skill.ValdricLightningHammer"), Axe()),
        new(new("Skill.ValdricBouncingShield"), Icon("Ricochet").Fill(Hexagon).Stroke("M4 14 L14 88 L36 56", 7f)),
        new(new("Skill.ValdricStormHammer"), Gale()),
        new(new("Skill.ValdricStormSpreader"), Icon("Wide gale").Stroke(Flake, 7f).Stroke("M50 4 A46 46 0 1 0 50.1 4 Z", 6f)),
        new(new("Skill.ValdricFatality"), ThreadIcons.Finisher()),
        new(new("Skill.ValdricGrandFatality"), Icon("Avalanche").Fill("M2 88 L34 14 L52 52 L64 34 L98 88 Z")),
    ];

    public static VectorSprite Wings() =>
        Icon("Wings").Fill("M50 44 L98 20 L88 52 L72 52 L66 68 L50 82 L34 68 L28 52 L12 52 L2 20 Z").Stroke("M50 26 L50 26.1", 18f);

    public static VectorSprite Updraught() => Icon("Updraught").Stroke("M22 44 L50 16 L78 44 M22 82 L50 54 L78 82", 12f);

    public static VectorSprite Shield() => Icon("Shield throw").Fill(Hexagon).Stroke("M14 34 L32 34 M4 50 L32 50 M14 66 L32 66", 7f);

    public static VectorSprite Axe() =>
        Icon("Ice axe").Stroke("M16 92 L62 22", 9f).Fill("M36 4 L66 12 Q92 30 96 62 Q78 38 56 30 L30 18 Z");

    public static VectorSprite Gale() => Icon("Gale").Stroke(Flake, 10f).Stroke("M40 10 L50 22 L60 10 M40 90 L50 78 L60 90", 7f);

    private static VectorSprite Icon(string name) => SkillIcons.NewIcon(name);

    private static VectorSprite Portrait()
    {
        const string Collar = "M26 70 Q50 82 74 70 L79 82 Q50 98 21 82 Z";
        const string Face = "M29 36 L71 36 L70 58 Q68 76 50 77 Q32 76 30 58 Z";
        const string Helmet = "M24 41 Q22 9 50 9 Q78 9 76 41 Q50 34 24 41 Z";
        return Portraits.Backdrop("Valdric", Palette.Sky, Palette.TealDeep)
            .Fill(Portraits.Shoulders, Color.Hex(0x16885A)).Stroke(Portraits.Shoulders, Portraits.Line, Palette.Ink)
            .Fill(Collar, Palette.Paper).Stroke(Collar, Portraits.Line, Palette.Ink)
            .Fill(Face, SkinTones.Tan).Fill("M30 57 Q50 53 70 57 Q68 76 50 77 Q32 76 30 57 Z", SkinTones.Tan * 0.68f)
            .Stroke(Face, Portraits.Line, Palette.Ink)
            .Stroke("M41 49 L41 51 M59 49 L59 51", 4.5f, Palette.Ink).Stroke("M35 44 L46 44 M54 44 L65 44", 3.2f, Palette.Ink)
            .Stroke("M42 63 Q50 69 58 63", 2.4f, Palette.Ink)
            .Fill(Helmet, Palette.Paper).Stroke(Helmet, Portraits.Line, Palette.Ink).Stroke("M26 29 L74 29", 5f, Palette.Coral)
            .Stroke("M41 26 L41 26.1 M59 26 L59 26.1", 18f, Palette.SunDeep).Stroke("M41 26 L41 26.1 M59 26 L59 26.1", 11f, Palette.Sky);
    }
}
