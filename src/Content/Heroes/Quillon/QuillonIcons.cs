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
    private static readonly Color DarkSkin = Color.Hex(0x9A6243);
    private static readonly Color Graphite = Color.Hex(0x39404F);

    public static IEnumerable<SpriteAsset> Create() =>
    [
        new(new("Skin.quillon_default"), Portrait()),
        new(new("Skill.QuillonAttack"), Spark()),
        new(new("Skill.QuillonSprint"), SkillIcons.Sprint()),
        new(new("Skill.QuillonLeap"), SkillIcons.Leap()),
        new(new("Skill.QuillonWallRun"), SkillIcons.WallRun()),
        new(new("Skill.QuillonEvasion"), SkillIcons.Evasion()),
    ];

    public static VectorSprite Spark() =>
        StickFigure.Striking.DrawOn(SkillIcons.NewIcon("Spark").Fill("M93 8 L80 26 L88 28 L84 48 L98 26 L90 24 Z"));

    private static VectorSprite Portrait()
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
            .Fill(Collar, Palette.Lime).Stroke(Collar, Portraits.Line, Palette.Ink)
            .Fill(Face, DarkSkin).Stroke(Face, Portraits.Line, Palette.Ink)
            .Stroke("M41 49 L41 51 M59 49 L59 51", 5f, Palette.Ink).Stroke("M36 43 Q41 40 46 43 M54 43 Q59 40 64 43", 2.4f, Palette.Ink)
            .Stroke("M42 61 Q51 68 59 59", 2.4f, Palette.Ink)
            .Stroke("M29 60 Q34 75 50 76 Q66 75 71 60", 3f, Graphite)
            .Fill(Helmet, Palette.Lime, Palette.LimeDeep).Stroke(Helmet, Portraits.Line, Palette.Ink)
            .Fill(Crest, Graphite).Stroke(Crest, Portraits.Line, Palette.Ink);
    }
}
