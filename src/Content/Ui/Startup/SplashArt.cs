using System.Globalization;
using System.Numerics;
using System.Text;
using Skyline.Content.Ui.Kit;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Ui.Startup;

/// <summary>The splash art (the squad on a roof at sunset), the logo and the window's icon.</summary>
public sealed class SplashArt
{
    private const float Width = 1600f;
    private const float Height = 900f;
    private const int Rays = 22;

    private static readonly Vector2 Sun = new(1060f, 560f);

    private readonly Random _random = new(7);

    public Sprite Splash() => AddSquad(Skyline());

    /// <summary>The evening city behind an empty roof.</summary>
    public VectorSprite Skyline()
    {
        var art = new VectorSprite("Splash", Width, Height)
            .Fill(Box(0f, 0f, Width, Height), Color.Hex(0x1B2C86), Color.Hex(0xFF8A4C))
            .Fill(SunRays(), Color.Hex(0xFF7E6B, 0.3f))
            .Fill(Circle(Sun, 250f), Palette.Sun with { A = 0.35f })
            .Fill(Circle(Sun, 190f), Palette.Paper, Palette.Sun);
        AddTowers(art, 430f, 170f, 46f, 90f, Color.Hex(0xB4506A), Color.Hex(0xE88058), 0f);
        AddTowers(art, 520f, 230f, 60f, 130f, Color.Hex(0x5A2F74), Color.Hex(0x8E3F70), 0.12f);
        AddTowers(art, 640f, 220f, 90f, 190f, Color.Hex(0x1E1B4E), Color.Hex(0x2E2260), 0.3f);
        return art.Fill(Box(0f, 760f, Width, 140f), Palette.Ink, Palette.Night).Fill(Box(0f, 752f, Width, 14f), Palette.Dusk);
    }

    public static Sprite Logo()
    {
        var (words, shadow) = (Name(Vector2.Zero), Name(new Vector2(12f)));
        return new VectorSprite("Logo", 760f, 310f)
            .Stroke(shadow, 26f, Palette.CoralDeep)
            .Stroke(words, 26f, Palette.Ink)
            .Fill(words, Palette.Paper, Palette.SunDeep);

        static string Name(Vector2 shift) =>
            Lettering.Path("SKYLINE", new Vector2(30f, 140f) + shift, 150f) + Lettering.Path("SQUAD", new Vector2(96f, 268f) + shift, 150f);
    }

    /// <summary>Three towers before the evening sun. Their walls lie on whole pixels even at 16 x 16.</summary>
    public static VectorSprite Icon() => new VectorSprite("Icon", 16f, 16f)
        .Fill("M3 0h10q3 0 3 3v10q0 3 -3 3h-10q-3 0 -3 -3v-10q0 -3 3 -3Z", Palette.Dusk, Palette.Coral)
        .Fill(Circle(new Vector2(8f, 7f), 5f), Palette.Paper, Palette.SunDeep)
        .Fill("M2 16v-6h3v6Z M6 16v-10l4 -2v12Z M11 16v-7h3v7Z", Palette.Ink);

    private static string Box(float x, float y, float width, float height) =>
        string.Create(CultureInfo.InvariantCulture, $"M{x} {y}h{width}v{height}h{-width}Z");

    private static string Circle(Vector2 middle, float radius) => string.Create(
        CultureInfo.InvariantCulture,
        $"M{middle.X - radius} {middle.Y}a{radius} {radius} 0 1 1 {radius * 2} 0a{radius} {radius} 0 1 1 {-radius * 2} 0Z");

    private static string SunRays()
    {
        var path = new StringBuilder();
        for (var i = 0; i < Rays; i++)
        {
            var (from, to) = (RayEnd(i), RayEnd(i + 0.5f));
            path.Append(CultureInfo.InvariantCulture, $"M{Sun.X} {Sun.Y}L{from.X} {from.Y}L{to.X} {to.Y}Z");
        }

        return path.ToString();

        static Vector2 RayEnd(float ray)
        {
            var (sin, cos) = MathF.SinCos(ray / Rays * MathF.Tau);
            return Sun + new Vector2(cos, sin) * 2000f;
        }
    }

    /// <summary>A row of houses from edge to edge, some of their windows lit.</summary>
    private void AddTowers(
        VectorSprite art, float top, float spread, float narrowest, float widest, Color light, Color deep, float litShare)
    {
        var houses = new StringBuilder();
        var windows = new StringBuilder();
        for (var x = -20f; x < Width;)
        {
            var width = float.Lerp(narrowest, widest, _random.NextSingle());
            var roof = top + (_random.NextSingle() - 0.5f) * 2f * spread;
            houses.Append(Box(x, roof, width - 4f, Height - roof));
            if (_random.NextSingle() < 0.4f)
            {
                houses.Append(Box(x + width * 0.4f, roof - 34f, width * 0.12f, 40f));
            }

            for (var y = roof + 18f; y < Height; y += 26f)
            {
                for (var column = x + 12f; column < x + width - 20f; column += 20f)
                {
                    if (_random.NextSingle() < litShare)
                    {
                        windows.Append(Box(column, y, 9f, 13f));
                    }
                }
            }

            x += width;
        }

        art.Fill(houses.ToString(), light, deep);
        if (windows.Length > 0)
        {
            art.Fill(windows.ToString(), Palette.Sun with { A = 0.8f });
        }
    }

    /// <summary>Six hero silhouettes on the edge of a roof, each with a rim light in its own colour.</summary>
    private static VectorSprite AddSquad(VectorSprite art)
    {
        (float X, float Size, float Width, Color Light, string? Cape)[] heroes =
        [
            (600f, 0.86f, 1f, Palette.Lime, null),
            (735f, 0.95f, 1.05f, Palette.Teal, "M-14 -150 Q-70 -130 -96 -84 Q-60 -98 -12 -128 Z"),
            (905f, 1.42f, 1.5f, Palette.Mist, null),
            (1085f, 1.04f, 1.25f, Palette.SunDeep, null),
            (1240f, 1.06f, 1.1f, Palette.Sky, "M-22 -150 L-74 -34 L-18 -60 Z M22 -150 L74 -34 L18 -60 Z"),
            (1380f, 0.9f, 0.95f, Palette.Coral, "M-20 -140 L-40 -22 L40 -22 L20 -140 Z"),
        ];
        foreach (var (x, size, width, light, cape) in heroes)
        {
            AddHero(art, new Vector2(x, 756f), size, width, light, cape);
        }

        return art;
    }

    private static void AddHero(VectorSprite art, Vector2 feet, float size, float width, Color light, string? cape)
    {
        var rim = new Vector2(5f, -4f);
        foreach (var (shift, color) in new[] { (rim, light), (Vector2.Zero, Palette.Ink) })
        {
            var placement = Matrix3x2.CreateScale(size) * Matrix3x2.CreateTranslation(feet + shift);
            if (cape is not null)
            {
                art.Fill(Transformed(cape, placement), color);
            }

            art.Stroke(Transformed("M-12 -84 L-20 -44 L-24 -4", placement), 19f * size * width, color)
                .Stroke(Transformed("M12 -84 L20 -42 L26 -4", placement), 19f * size * width, color)
                .Stroke(Transformed("M0 -88 L0 -136", placement), 40f * size * width, color)
                .Stroke(Transformed("M-20 -142 L-36 -108 L-22 -78", placement), 14f * size * width, color)
                .Stroke(Transformed("M20 -142 L38 -110 L26 -80", placement), 14f * size * width, color)
                .Stroke(Transformed("M0 -178 L0 -174", placement), 28f * size, color);
        }
    }

    private static string Transformed(string path, Matrix3x2 placement)
    {
        var writer = new SvgPathWriter(placement);
        SvgPath.Draw(path, writer);
        var placed = writer.ToString();
        return path.EndsWith('Z') ? placed : placed.Replace("Z", "", StringComparison.Ordinal);
    }
}
