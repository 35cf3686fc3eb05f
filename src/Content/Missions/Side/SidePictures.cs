using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Missions.Side;

/// <summary>The pictures on the cards of side missions.</summary>
internal static class SidePictures
{
    private const string Disc = "M50 3 A47 47 0 0 0 50 97 A47 47 0 0 0 50 3 Z";

    private static readonly Color Leather = Color.Hex(0xC8622E);

    public static Sprite Border(Color color) =>
        New("Card border").Fill(Disc, Color.Lerp(Palette.Dusk, color, 0.45f), Palette.Dusk).Stroke(Disc, 3f, color);

    public static Sprite Briefcase() => New("Briefcase")
        .Stroke("M36 30 L36 20 Q36 15 41 15 L59 15 Q64 15 64 20 L64 30", 6f, Palette.Ink)
        .Inked("M12 29 L88 29 Q94 29 94 35 L94 80 Q94 86 88 86 L12 86 Q6 86 6 80 L6 35 Q6 29 12 29 Z", Leather, Leather * 0.7f)
        .Stroke("M6 52 L94 52", 2.5f, Palette.Ink)
        .Inked("M22 45 L33 45 L33 60 L22 60 Z M67 45 L78 45 L78 60 L67 60 Z", Palette.Sun, Palette.SunDeep);

    public static Sprite Cat() => New("Cat")
        .Inked("M14 10 L36 28 Q50 24 64 28 L86 10 L88 48 Q98 88 50 90 Q2 88 12 48 Z", Color.Hex(0xF4A648), Color.Hex(0xDC7A28))
        .Inked("M24 50 L43 52 Q40 62 32 61 Q25 59 24 50 Z M76 50 L57 52 Q60 62 68 61 Q75 59 76 50 Z", Palette.Lime, Palette.Lime)
        .Fill("M44 66 L56 66 L50 73 Z", Palette.CoralDeep)
        .Stroke("M34 52 L34 60 M66 52 L66 60 M40 79 Q48 79 50 73 Q52 79 60 79 M42 28 L44 38 M50 27 L50 40 M58 28 L56 38", 2.5f, Palette.Ink)
        .Stroke("M2 66 L28 70 M4 80 L28 75 M98 66 L72 70 M96 80 L72 75", 1.6f, Palette.Paper);

    public static Sprite TopHat() => New("Top hat")
        .Inked("M24 40 L76 40 L70 92 L30 92 Z", Palette.Violet, Palette.IrisDeep)
        .Inked("M25 50 L75 50 L74 61 L26 61 Z", Palette.Coral, Palette.CoralDeep)
        .Inked("M6 40 Q50 24 94 40 Q50 56 6 40 Z", Palette.Violet, Palette.Iris)
        .Fill("M50 0 L54 11 L65 15 L54 19 L50 30 L46 19 L35 15 L46 11 Z", Palette.Sun)
        .Fill("M78 6 L80 13 L87 15 L80 17 L78 24 L76 17 L69 15 L76 13 Z", Palette.Sun);

    public static Sprite Meter() => New("Meter")
        .Inked("M14 8 L86 8 L86 92 L14 92 Z", Palette.Mist, Palette.Steel)
        .Inked("M23 52 Q23 18 50 18 Q77 18 77 52 Z", Palette.Paper, Palette.Paper)
        .Stroke("M50 50 L68 30", 4f, Palette.CoralDeep)
        .Inked("M54 57 L38 76 L48 76 L45 89 L62 70 L52 70 Z", Palette.Sun, Palette.SunDeep);

    public static Sprite Knitting() => New("Knitting")
        .Stroke("M10 8 L80 88 M90 8 L22 88", 4f, Palette.Paper)
        .Inked("M50 22 A32 32 0 0 0 50 86 A32 32 0 0 0 50 22 Z", Palette.Coral, Palette.CoralDeep)
        .Stroke("M24 38 Q56 40 76 70 M19 52 Q48 54 64 82 M36 26 Q66 30 82 56 M24 70 Q40 70 48 85", 2.2f, Palette.Ink);

    public static Sprite Soup() => New("Soup")
        .Stroke("M32 34 Q24 24 32 18 Q40 12 33 4 M50 34 Q42 24 50 18 Q58 12 51 4 M68 34 Q60 24 68 18 Q76 12 69 4", 4f, Palette.Paper)
        .Stroke("M4 56 L96 56", 7f, Palette.Ink)
        .Inked("M15 46 L85 46 L82 84 Q81 93 72 93 L28 93 Q19 93 18 84 Z", Palette.Coral, Palette.CoralDeep)
        .Inked("M11 40 L89 40 L89 49 L11 49 Z", Palette.Paper, Palette.Mist);

    public static Sprite Car() => New("Getaway car")
        .Stroke("M0 32 L20 32 M4 42 L16 42", 3f, Palette.Paper)
        .Inked("M8 72 L8 54 L24 50 L34 30 L66 30 L78 50 L96 56 L96 72 Z", Palette.Violet, Palette.IrisDeep)
        .Fill("M32 49 L38 35 L49 35 L49 49 Z M53 49 L53 35 L63 35 L71 49 Z", Palette.Sky)
        .Inked(
            "M28 62 A10 10 0 0 0 28 82 A10 10 0 0 0 28 62 Z M76 62 A10 10 0 0 0 76 82 A10 10 0 0 0 76 62 Z", Palette.Mist, Palette.Slate);

    public static Sprite Bell() => New("Ring bell")
        .Stroke("M6 34 Q10 18 22 10 M94 34 Q90 18 78 10", 4f, Palette.Paper)
        .Inked("M50 72 A10 10 0 0 0 50 92 A10 10 0 0 0 50 72 Z", Palette.SunDeep, Palette.SunDeep)
        .Inked("M50 12 Q76 14 76 48 Q76 66 88 78 L12 78 Q24 66 24 48 Q24 14 50 12 Z", Palette.Sun, Palette.SunDeep);

    private static VectorSprite New(string name) => new(name, 100f, 100f);

    private static VectorSprite Inked(this VectorSprite sprite, string path, Color top, Color bottom) =>
        sprite.Fill(path, top, bottom).Stroke(path, 2.5f, Palette.Ink);
}
