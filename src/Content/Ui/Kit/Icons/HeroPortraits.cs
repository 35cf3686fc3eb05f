using Skyline.Configuration.Assets;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Ui.Kit.Icons;

/// <summary>The heroes' faces for lists, buttons and rewards.</summary>
internal static class HeroPortraits
{
    private const float Line = 2.6f;
    private const string Shoulders = "M15 83 Q20 76 34 75 L66 75 Q80 76 85 83 A48 48 0 0 1 15 83 Z";

    private static readonly Color Skin = Color.Hex(0xE9B48A);
    private static readonly Color DarkSkin = Color.Hex(0x9A6243);
    private static readonly Color Graphite = Color.Hex(0x39404F);

    public static IEnumerable<SpriteAsset> Create() => [new(new("Skin.velkar_default"), Velkar()), new(new("Skin.quillon_default"), Quillon())];

    private static VectorSprite Velkar()
    {
        const string Face = "M30 34 Q30 16 50 16 Q70 16 70 34 L69 52 Q66 70 50 73 Q34 70 31 52 Z";
        const string Hair = "M26 40 Q20 12 46 8 Q58 0 70 10 Q82 18 74 40 L69 32 Q60 30 56 22 Q44 32 31 30 Z";
        const string Visor = "M26 38 Q50 32 74 38 L72 49 Q62 54 53 48 L47 48 Q38 54 28 49 Z";
        const string Scarf = "M29 68 Q50 80 71 68 L76 79 Q50 95 24 79 Z";
        const string ScarfEnd = "M70 77 L90 66 L94 77 L76 88 Z";
        return Backdrop("Velkar", Palette.Sky, Palette.Steel)
            .Fill(Shoulders, Palette.TealDeep).Stroke(Shoulders, Line, Palette.Ink)
            .Fill(Face, Skin).Stroke(Face, Line, Palette.Ink)
            .Fill(ScarfEnd, Palette.CoralDeep).Stroke(ScarfEnd, Line, Palette.Ink)
            .Fill(Scarf, Palette.Coral).Stroke(Scarf, Line, Palette.Ink).Stroke("M38 78 L44 85 M51 80 L53 87 M64 77 L61 84", 2f, Palette.CoralDeep)
            .Fill(Hair, Color.Hex(0x5B3A2A)).Stroke(Hair, Line, Palette.Ink)
            .Fill(Visor, Palette.Sun, Palette.SunDeep).Stroke(Visor, Line, Palette.Ink)
            .Stroke("M34 41 L44 39", 2.4f, Palette.Paper)
            .Stroke("M44 61 Q51 65 58 60", 2.4f, Palette.Ink);
    }

    private static VectorSprite Quillon()
    {
        const string Neck = "M41 66 L59 66 L62 88 L38 88 Z";
        const string Collar = "M33 76 Q50 88 67 76 L70 82 Q50 95 30 82 Z";
        const string Face = "M31 36 Q50 28 69 36 L68 55 Q64 71 50 73 Q36 71 32 55 Z";
        const string Helmet = "M23 50 Q15 9 50 9 Q85 9 77 50 L76 59 Q72 66 68 59 L68 39 Q50 31 32 39 L32 59 Q28 66 24 59 Z";
        const string Crest = "M45 9 L55 9 L57 33 Q50 31 43 33 Z";
        return Backdrop("Quillon", Palette.Violet, Palette.Dusk)
            .Fill(Shoulders, Graphite).Stroke(Shoulders, Line, Palette.Ink)
            .Fill(Neck, DarkSkin * 0.8f).Stroke(Neck, Line, Palette.Ink)
            .Fill(Collar, Palette.Lime).Stroke(Collar, Line, Palette.Ink)
            .Fill(Face, DarkSkin).Stroke(Face, Line, Palette.Ink)
            .Stroke("M41 49 L41 51 M59 49 L59 51", 5f, Palette.Ink).Stroke("M36 43 Q41 40 46 43 M54 43 Q59 40 64 43", 2.4f, Palette.Ink)
            .Stroke("M42 61 Q51 68 59 59", 2.4f, Palette.Ink)
            .Stroke("M29 60 Q34 75 50 76 Q66 75 71 60", 3f, Graphite)
            .Fill(Helmet, Palette.Lime, Palette.LimeDeep).Stroke(Helmet, Line, Palette.Ink)
            .Fill(Crest, Graphite).Stroke(Crest, Line, Palette.Ink);
    }

    private static VectorSprite Backdrop(string name, Color top, Color bottom) => new VectorSprite(name, 100f, 100f)
        .Fill("M50 1 A49 49 0 1 0 50 99 A49 49 0 1 0 50 1 Z", Palette.Ink)
        .Fill("M50 5 A45 45 0 1 0 50 95 A45 45 0 1 0 50 5 Z", top with { A = 0.75f }, bottom);
}
