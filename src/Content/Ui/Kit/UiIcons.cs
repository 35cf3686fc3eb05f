using System.Globalization;
using System.Text;
using Skyline.Content.Ui.Kit.Icons;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Ui.Kit;

/// <summary>UI icons, drawn in white so that they can be tinted.</summary>
public sealed class UiIcons
{
    private const float Size = 100f;

    public GlyphIcons Glyphs { get; } = new();

    public RewardIcons Rewards { get; } = new();

    public Sprite Play { get; } = Filled("Play", "M26 12 L84 44 Q92 50 84 56 L26 88 Q16 92 16 82 L16 18 Q16 8 26 12 Z");

    public Sprite Back { get; } = Stroked("Back", 15f, "M58 18 L26 50 L58 82 M30 50 L84 50");

    public Sprite Close { get; } = Stroked("Close", 17f, "M22 22 L78 78 M78 22 L22 78");

    public Sprite Check { get; } = Stroked("Check", 17f, "M16 54 L40 78 L86 24");

    public Sprite Plus { get; } = Stroked("Plus", 18f, "M50 16 L50 84 M16 50 L84 50");

    /// <summary>Money: a thick coin with a cut tower on it.</summary>
    public Sprite Cash { get; } = new VectorSprite("Cash", Size, Size)
        .Fill("M50 4 A46 46 0 1 0 50 96 A46 46 0 1 0 50 4 Z", Palette.Ink)
        .Fill("M50 10 A40 40 0 1 0 50 90 A40 40 0 1 0 50 10 Z", Palette.Sun, Palette.SunDeep)
        .Fill("M50 20 A30 30 0 1 0 50 80 A30 30 0 1 0 50 20 Z", Palette.SunDeep, Palette.Sun)
        .Fill("M31 67 L31 38 L37 27 L43 38 L43 67 Z M46 67 L46 50 L55 50 L55 67 Z M58 67 L58 42 L69 36 L69 67 Z", Palette.Ink);

    public Sprite Heart { get; } = Filled("Heart", "M50 90 C20 68 6 50 8 32 C10 12 38 6 50 28 C62 6 90 12 92 32 C94 50 80 68 50 90 Z");

    public Sprite Star { get; } = Filled("Star", "M50 5 L62 37 L96 38 L69 59 L79 92 L50 73 L21 92 L31 59 L4 38 L38 37 Z");

    public Sprite Bolt { get; } = Filled("Bolt", "M58 4 L16 56 L44 56 L36 96 L84 40 L54 40 Z");

    /// <summary>A robber's.</summary>
    public Sprite Mask { get; } = Filled(
        "Mask",
        "M3 36 Q26 20 50 34 Q74 20 97 36 Q100 70 74 76 Q58 78 50 60 Q42 78 26 76 Q0 70 3 36 Z M16 44 Q26 68 44 56 Q32 34 16 44 Z "
        + "M84 44 Q68 34 56 56 Q74 68 84 44 Z");

    public Sprite Siren { get; } = new VectorSprite("Siren", Size, Size)
        .Fill("M26 74 L26 54 A24 24 0 0 1 74 54 L74 74 Z M18 80 L82 80 Q86 80 86 84 L86 94 L14 94 L14 84 Q14 80 18 80 Z")
        .Stroke("M50 18 L50 7 M22 29 L13 20 M78 29 L87 20", 9f);

    public Sprite Car { get; } = Filled(
        "Car",
        "M4 64 Q4 52 14 50 L24 48 L35 29 Q38 24 44 24 L64 24 Q70 24 73 29 L83 48 Q96 50 96 62 L96 68 Q96 73 91 73 L87 73 A12 12 0 0 0 "
        + "63 73 L39 73 A12 12 0 0 0 15 73 L9 73 Q4 73 4 68 Z M34 47 L51 47 L51 33 L42 33 Z M57 47 L73 47 L65 33 L57 33 Z "
        + "M27 65 A8 8 0 1 0 27 81 A8 8 0 1 0 27 65 Z M75 65 A8 8 0 1 0 75 81 A8 8 0 1 0 75 65 Z");

    public Sprite Lock { get; } = Filled(
        "Lock",
        "M28 44 L28 32 A22 22 0 0 1 72 32 L72 44 L78 44 Q84 44 84 50 L84 86 Q84 92 78 92 L22 92 Q16 92 16 86 L16 "
        + "50 Q16 44 22 44 Z M40 44 L60 44 L60 32 A10 10 0 0 0 40 32 Z M50 58 A7 7 0 0 0 46 71 L46 80 L54 80 L54 71 "
        + "A7 7 0 0 0 50 58 Z");

    public Sprite Fist { get; } = Filled(
        "Fist",
        "M14 40 Q14 30 24 30 L26 30 L26 26 Q26 17 35 17 Q43 17 44 24 Q46 17 54 17 Q62 17 63 25 Q66 20 73 21 Q82 22 "
        + "82 32 L86 50 Q88 62 80 70 L74 76 L74 88 Q74 92 70 92 L38 92 Q34 92 34 88 L34 78 Q14 70 14 52 Z M30 44 L30 "
        + "50 L58 50 Q66 50 66 58 L72 58 Q72 44 58 44 Z");

    public Sprite Gear { get; } = Filled("Gear", GearPath());

    public Sprite Map { get; } = Filled(
        "Map",
        "M50 4 C30 4 16 19 16 38 C16 60 40 80 50 96 C60 80 84 60 84 38 C84 19 70 4 50 4 Z M50 24 A14 14 0 0 1 50 "
        + "52 A14 14 0 0 1 50 24 Z");

    public Sprite Sound { get; } = new VectorSprite("Sound", Size, Size)
        .Fill("M10 36 L28 36 L50 16 Q54 13 54 19 L54 81 Q54 87 50 84 L28 64 L10 64 Q6 64 6 60 L6 40 Q6 36 10 36 Z")
        .Stroke("M66 36 Q76 50 66 64", 9f).Stroke("M79 24 Q97 50 79 76", 9f);

    public Sprite Globe { get; } = Stroked(
        "Globe", 8f, "M50 8 A42 42 0 1 0 50 92 A42 42 0 1 0 50 8 Z M8 50 L92 50 M50 8 Q14 50 50 92 Q86 50 50 8");

    public Sprite Camera { get; } = Filled(
        "Camera", "M12 24 L60 24 Q68 24 68 32 L68 42 L96 26 L96 74 L68 58 L68 68 Q68 76 60 76 L12 76 Q4 76 4 68 L4 32 Q4 24 12 24 Z");

    public Sprite Stopwatch { get; } = Stroked(
        "Stopwatch", 11f, "M50 22 A35 35 0 1 0 50 92 A35 35 0 1 0 50 22 Z M38 7 L62 7 M50 58 L62 42");

    public Sprite Music { get; } = Filled(
        "Music",
        "M34 16 L86 6 Q90 5 90 10 L90 68 A16 13 0 1 1 78 56 L78 30 L46 36 L46 78 A16 13 0 1 1 34 66 Z");

    /// <summary>A starburst behind emphasized text.</summary>
    public Sprite Burst { get; } = new VectorSprite("Burst", Size, Size)
        .Fill(BurstPath(49f, 37f), Palette.Ink)
        .Fill(BurstPath(44f, 32f), Palette.Coral, Palette.CoralDeep);

    /// <summary>Light rays behind a featured item.</summary>
    public Sprite Rays { get; } = new VectorSprite("Rays", Size, Size) { MaxResolution = 512 }.Fill(BurstPath(50f, 19f));

    private static VectorSprite Filled(string name, string path) => new VectorSprite(name, Size, Size).Fill(path);

    private static VectorSprite Stroked(string name, float width, string path) => new VectorSprite(name, Size, Size).Stroke(path, width);

    private static string GearPath()
    {
        const int Teeth = 8;
        var path = new StringBuilder();
        for (var i = 0; i < Teeth; i++)
        {
            foreach (var (shift, radius) in (ReadOnlySpan<(float, float)>)[(-0.3f, 34f), (-0.2f, 47f), (0.2f, 47f), (0.3f, 34f)])
            {
                Append(path, (i + shift) / Teeth, radius);
            }
        }

        return path.Append("Z M50 34 A16 16 0 0 0 50 66 A16 16 0 0 0 50 34 Z").ToString();
    }

    private static string BurstPath(float outer, float inner)
    {
        const int Spikes = 12;
        var path = new StringBuilder();
        for (var i = 0; i < Spikes * 2; i++)
        {
            Append(path, i / (Spikes * 2f), i % 2 == 0 ? outer : inner + i % 3);
        }

        return path.Append('Z').ToString();
    }

    private static void Append(StringBuilder path, float turn, float radius)
    {
        var (sin, cos) = MathF.SinCos(turn * MathF.Tau);
        var command = path.Length == 0 ? 'M' : 'L';
        path.Append(CultureInfo.InvariantCulture, $"{command}{50f + sin * radius:0.##} {50f - cos * radius:0.##} ");
    }
}
