using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Meshing;

namespace Skyline.Content.Heroes.Velkar;

/// <summary>One of Velkar's suits: its colours, a pattern for the jacket, and what he wears on his head.</summary>
internal sealed record VelkarSkin
{
    public Color Main { get; init; } = Color.Hex(0x12BDB8);

    public Color Deep { get; init; } = Color.Hex(0x0B7482);

    public Color Accent { get; init; } = Color.Hex(0xFFB21E);

    public Color Trousers { get; init; } = Color.Hex(0x27497A);

    public Color Dark { get; init; } = Color.Hex(0x23273A);

    public Color Light { get; init; } = Color.Hex(0xFFF4DE);

    public Color Hair { get; init; } = Color.Hex(0x4A2A26);

    /// <summary>Changes the jacket's colour from place to place.</summary>
    public Func<PaintPoint, Color, Color>? Pattern { get; init; }

    public VelkarHeadwear Headwear { get; init; }

    /// <summary>All suits but his own one, by the names of their skins.</summary>
    public static IEnumerable<(string Name, VelkarSkin Skin)> All =>
    [
        ("velkar_city", new VelkarSkin
        {
            Main = Color.Hex(0x3A4E74), Deep = Color.Hex(0x26324E), Accent = Color.Hex(0xE85A3A),
            Trousers = Color.Hex(0x6C7078), Dark = Color.Hex(0x22262E), Light = Color.Hex(0xE8ECF0),
            Pattern = Skyline,
        }),
        ("velkar_gold", new VelkarSkin
        {
            Main = Color.Hex(0xE0AC3C), Deep = Color.Hex(0xA8742A), Accent = Color.Hex(0xFFE08A),
            Trousers = Color.Hex(0x2E2A2C), Dark = Color.Hex(0x1E1C20), Light = Color.Hex(0xFFF2CC),
        }),
        ("velkar_punk", new VelkarSkin
        {
            Main = Color.Hex(0x33303C), Deep = Color.Hex(0x221F2A), Accent = Color.Hex(0xE8407E),
            Trousers = Color.Hex(0x2A3A30), Dark = Color.Hex(0x1C1A20), Light = Color.Hex(0xC8CCD2), Hair = Color.Hex(0x4CC878),
            Headwear = VelkarHeadwear.Mohawk, Pattern = Tartan,
        }),
        ("velkar_graffiti", new VelkarSkin
        {
            Main = Color.Hex(0xE6E2DA), Deep = Color.Hex(0x3A3C44), Accent = Color.Hex(0xF0683A),
            Trousers = Color.Hex(0x3A3C44), Dark = Color.Hex(0x26282E), Light = Color.Hex(0xF2F0EA), Pattern = Spray,
        }),
        ("velkar_cash", new VelkarSkin
        {
            Main = Color.Hex(0x6E9A68), Deep = Color.Hex(0x3E6448), Accent = Color.Hex(0xE0BC4A),
            Trousers = Color.Hex(0x2E3A34), Dark = Color.Hex(0x20282A), Light = Color.Hex(0xE6EAD2), Pattern = Banknotes,
        }),
        ("velkar_chinese", new VelkarSkin
        {
            Main = Color.Hex(0xB8322E), Deep = Color.Hex(0x7E2028), Accent = Color.Hex(0xEAB84A), Trousers = Color.Hex(0x262228),
            Dark = Color.Hex(0x1E1A20), Light = Color.Hex(0xF2DFA8), Hair = Color.Hex(0x241E20), Pattern = Clouds,
        }),
        ("velkar_assasin_fox", new VelkarSkin
        {
            Main = Color.Hex(0x3A3640), Deep = Color.Hex(0xC85A28), Accent = Color.Hex(0xE8722E), Trousers = Color.Hex(0x2A282E),
            Dark = Color.Hex(0x1C1A1E), Light = Color.Hex(0xF2E6D6), Headwear = VelkarHeadwear.FoxHood,
        }),
        ("velkar_box_head", new VelkarSkin
        {
            Main = Color.Hex(0xB08A5C), Deep = Color.Hex(0x8A6640), Accent = Color.Hex(0xD8453A), Trousers = Color.Hex(0x4A5260),
            Dark = Color.Hex(0x2C2E36), Light = Color.Hex(0xF0E4CC), Headwear = VelkarHeadwear.Box,
        }),
    ];

    /// <summary>Lit windows of a city at dusk along the hem.</summary>
    private static Color Skyline(PaintPoint point, Color color)
    {
        var column = MathF.Floor(MathF.Atan2(point.Position.X, point.Position.Z) * 5f);
        var roof = 1.13f + 0.05f * MathF.Sin(column * 5.3f) + 0.03f * MathF.Sin(column * 2.1f);
        var isWindow = MathF.Abs(point.Position.Y * 42f % 1f) < 0.45f && MathF.Abs(point.Position.X * 46f % 1f) is > 0.25f and < 0.7f;
        return point.Position.Y > roof
            ? color
            : isWindow && MathF.Sin(column * 9f + MathF.Floor(point.Position.Y * 42f) * 3.7f) > 0f ? Color.Hex(0xFFD27A) : color * 0.55f;
    }

    private static Color Tartan(PaintPoint point, Color color)
    {
        var at = point.Position * 11f;
        var lines = (MathF.Abs(at.Y % 1f - 0.5f) < 0.08f ? 1 : 0) + (MathF.Abs(MathF.Abs(at.X) % 1f - 0.5f) < 0.08f ? 1 : 0);
        return Color.Lerp(color, Color.Hex(0xB83A4A), lines * 0.45f);
    }

    private static Color Spray(PaintPoint point, Color color)
    {
        Color[] cans = [Color.Hex(0x2EA8C8), Color.Hex(0xF04A7A), Color.Hex(0xF2C230), Color.Hex(0x62C04A)];
        for (var i = 0; i < cans.Length; i++)
        {
            var cloud = Characters.Wardrobe.Pattern.Noise(point.Position * 7f + new Vector3(i * 11.3f, i * 3.1f, 0f));
            color = Color.Lerp(color, cans[i], Maths.SmoothStep(0f, 1f, (cloud - 0.28f) * 9f));
        }

        return color;
    }

    private static Color Banknotes(PaintPoint point, Color color)
    {
        var row = MathF.Floor(point.Position.Y * 15f);
        var at = new Vector2(
            (MathF.Abs(point.Position.X * 7.5f + row * 0.5f + 40f) % 1f - 0.5f) / 7.5f, (point.Position.Y * 15f - row - 0.5f) / 15f);
        var edge = MathF.Max(MathF.Abs(at.X) - 0.056f, MathF.Abs(at.Y) - 0.026f);
        color = point.Over(color * 0.72f, Color.Hex(0xB9D0A0), edge);
        return point.Over(color, Color.Hex(0x5E8A5A), MathF.Min(MathF.Abs(edge + 0.006f) - 0.0016f, at.Length() - 0.012f));
    }

    private static Color Clouds(PaintPoint point, Color color)
    {
        var row = MathF.Floor(point.Position.Y * 11f);
        var at = new Vector2((MathF.Abs(point.Position.X * 9f + row * 0.5f + 40f) % 1f - 0.5f) / 9f, (point.Position.Y * 11f - row) / 11f);
        var arcs = MathF.Abs(at.Length() % 0.018f - 0.009f) - 0.0022f;
        return point.Over(color, Color.Hex(0xE0A848), MathF.Max(arcs, at.Length() - 0.05f));
    }
}
