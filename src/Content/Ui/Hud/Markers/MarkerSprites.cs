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

    public static Sprite Ring() => new VectorSprite("Marker ring", 100f, 100f).Stroke(Circle(45), 8f);

    public static Sprite Arrow() => Outlined(new VectorSprite("Marker arrow", 100f, 72f), "M50 10 L88 62 Q50 46 12 62 Z", 14f, isFilled: true);

    public static Sprite Reticle() => Outlined(
        new VectorSprite("Zip reticle", 100f, 100f),
        "M38 22 L50 10 L62 22 M78 38 L90 50 L78 62 M62 78 L50 90 L38 78 M22 62 L10 50 L22 38 M50 50 L50 50.1",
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
