using Skyline.Content.Ui.Kit;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Shapes;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>The parts of markers: white where they are tinted, with an ink outline that holds against any background.</summary>
internal static class MarkerSprites
{
    public static Sprite Badge() => new VectorSprite("Marker badge", 100f, 100f)
        .Fill(Circle(49), Palette.Ink)
        .Fill(Circle(43), Palette.Paper)
        .Fill(Circle(38), Palette.Dusk, Palette.Ink);

    /// <summary>Its tip is at the bottom.</summary>
    public static Sprite Stem() => new VectorSprite("Marker stem", 48f, 56f)
        .Fill("M0 0 L48 0 L24 56 Z", Palette.Ink).Fill("M6 0 L42 0 L24 44 Z", Palette.Paper);

    public static Sprite Ring() => new VectorSprite("Marker ring", 100f, 100f).Stroke(Circle(45), 8f);

    /// <summary>Two chevrons, as a bend in a road has them: the way leads on beyond the picture.</summary>
    public static Sprite Arrow() => Outlined(
        new VectorSprite("Marker arrow", 100f, 100f),
        "M50 8 L92 44 L92 66 L50 30 L8 66 L8 44 Z M50 44 L84 73 L84 94 L50 65 L16 94 L16 73 Z",
        12f,
        isFilled: true);

    /// <summary>Upside down, as it is seen at the lower edge: up, round to the right and back down.</summary>
    public static Sprite TurnBack() => Outlined(
        new VectorSprite("Marker turn", 100f, 72f),
        "M70 8 L70 34 A20 20 0 0 1 30 34 L30 30 L44 30 L25 6 L6 30 L20 30 L20 34 A30 30 0 0 0 80 34 L80 8 Z",
        12f,
        isFilled: true);

    public static Sprite Reticle() => Outlined(
        new VectorSprite("Zip reticle", 100f, 100f),
        $"{Circle(3)} M32 14 A40 40 0 0 1 68 14 M86 32 A40 40 0 0 1 86 68 M68 86 A40 40 0 0 1 32 86 M14 68 A40 40 0 0 1 14 32",
        17f,
        isFilled: false);

    private static VectorSprite Outlined(VectorSprite sprite, string path, float outline, bool isFilled)
    {
        sprite.Stroke(path, outline, Palette.Ink);
        return isFilled ? sprite.Fill(path) : sprite.Stroke(path, outline / 2f);
    }

    private static string Circle(int radius) =>
        $"M50 {50 - radius} A{radius} {radius} 0 1 0 50 {50 + radius} A{radius} {radius} 0 1 0 50 {50 - radius} Z";
}
