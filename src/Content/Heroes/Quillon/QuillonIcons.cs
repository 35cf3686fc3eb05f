using Skyline.Configuration.Assets;
using Skyline.Content.Heroes.Shared;
using Skyline.Content.Ui.Kit;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Heroes.Quillon;

/// <summary>Quillon's portrait and skill icons.</summary>
internal static class QuillonIcons
{
    private const string SmallBolt = "M56 22 L34 52 L47 52 L43 76 L66 44 L52 44 Z";

    private static readonly Color DarkSkin = Color.Hex(0x9A6243);
    private static readonly Color Graphite = Color.Hex(0x39404F);

    public static IEnumerable<SpriteAsset> Create() =>
    [
        new(new("Skin.quillon_default"), Portrait(Palette.Lime, Palette.LimeDeep)),
        new(new("Skin.quillon_kelvo"), Portrait(Palette.Sky, Palette.Iris)),
        new(new("Skill.QuillonAttack"), Spark()),
        new(new("Skill.QuillonSprint"), SkillIcons.Sprint()),
        new(new("Skill.QuillonLeap"), SkillIcons.Leap()),
        new(new("Skill.QuillonWallRun"), SkillIcons.WallRun()),
        new(new("Skill.QuillonEvasion"), SkillIcons.Evasion()),
        new(new("Skill.PowerStrike"), SkillIcons.Strike()),
        new(new("Skill.Quillon_PowerStrikeSplash"), Icon("Static").Fill(SmallBolt).Stroke("M28 62 Q-8 78 50 90 Q108 78 72 62", 7f)),
        new(new("Skill.ShockingShoot"), Bolt()),
        new(new("Skill.Quillon_ShockingRain"),
            Icon("Overload").Fill(SmallBolt).Stroke("M6 20 L24 32 M4 66 L24 58 M94 20 L76 32 M96 66 L76 58", 8f)),
        new(new("Skill.DashStrike"), Dash()),
        new(new("Skill.Quillon_ChainStrike"),
            Icon("Relay").Stroke("M14 78 L46 22 L84 66", 7f).Stroke("M14 78 L14 78.1 M46 22 L46 22.1 M84 66 L84 66.1", 24f)),
        new(new("Skill.Quillon_ShockingGrenade"), Baton()),
        new(new("Skill.Quillon_FatalityMelee2"), Bike()),
        new(new("Skill.Quillon_FatalityBike"), Bike().Stroke("M4 14 L46 14 M14 26 L36 26", 6f)),
        new(new("Skill.Quillon_ShadowStrike"), StickFigure.Running.DrawOn(Icon("Photo finish").Stroke("M94 4 L94 96", 6f))),
        new(new("Skill.Quillon_ExtraShockTime"), Icon("High voltage").Fill(SmallBolt).Stroke("M50 4 L96 88 L4 88 Z", 5f)),
        new(new("Skill.Quillon_FastRecharge"), Icon("Second wind").Fill(SmallBolt).Stroke("M92 56 A43 43 0 1 1 80 18", 7f)),
    ];

    public static VectorSprite Bolt() => Icon("Bolt").Fill("M62 2 L18 56 L44 56 L36 98 L82 40 L54 40 Z");

    public static VectorSprite Dash() => StickFigure.Running.DrawOn(Icon("Dash").Stroke("M2 20 L36 20 M2 44 L20 44", 6f), degrees: 24f);

    public static VectorSprite Baton() =>
        Icon("Baton").Stroke("M18 84 L82 18", 14f).Stroke("M42 59 L58 43", 30f).Stroke("M14 30 L28 36 M32 10 L38 24 M86 70 L72 64", 6f);

    public static VectorSprite Bike() => Icon("Bike")
        .Stroke("M20 54 A16 16 0 1 0 20.1 54 Z M80 54 A16 16 0 1 0 80.1 54 Z", 7f).Fill("M8 36 L46 44 L66 26 L88 46 L58 68 L38 68 Z");

    public static VectorSprite Spark() =>
        StickFigure.Striking.DrawOn(SkillIcons.NewIcon("Spark").Fill("M93 8 L80 26 L88 28 L84 48 L98 26 L90 24 Z"));

    private static VectorSprite Icon(string name) => SkillIcons.NewIcon(name);

    private static VectorSprite Portrait(Color bright, Color deep)
    {
        const string Neck = "M41 66 L59 66 L62 88 L38 88 Z";
        const string Collar = "M33 76 Q50 88 67 76 L70 82 Q50 95 30 82 Z";
        const string Face = "M31 36 Q50 28 69 36 L68 55 Q64 71 50 73 Q36 71 32 55 Z";
        const string Helmet = "M23 50 Q15 9 50 9 Q85 9 77 50 L76 59 Q72 66 68 59 L68 39 Q50 31 32 39 L32 59 Q28 66 24 59 Z";
        const string Crest = "M45 9 L55 9 L57 33 Q50 31 43 33 Z";
        return Portraits.Backdrop("Quillon", Palette.Violet, Palette.Dusk)
            .Fill(Portraits.Shoulders, Graphite)
            .Stroke(Portraits.Shoulders, Portraits.Line, Palette.Ink)
            .Fill(Neck, DarkSkin * 0.8f).Stroke(Neck, Portraits.Line, Palette.Ink)
            .Fill(Collar, bright).Stroke(Collar, Portraits.Line, Palette.Ink)
            .Fill(Face, DarkSkin).Stroke(Face, Portraits.Line, Palette.Ink)
            .Stroke("M41 49 L41 51 M59 49 L59 51", 5f, Palette.Ink).Stroke("M36 43 Q41 40 46 43 M54 43 Q59 40 64 43", 2.4f, Palette.Ink)
            .Stroke("M42 61 Q51 68 59 59", 2.4f, Palette.Ink)
            .Stroke("M29 60 Q34 75 50 76 Q66 75 71 60", 3f, Graphite)
            .Fill(Helmet, bright, deep).Stroke(Helmet, Portraits.Line, Palette.Ink)
            .Fill(Crest, Graphite).Stroke(Crest, Portraits.Line, Palette.Ink);
    }
}
