/*
 * Turns a material's named values into one or more sprite draws on the painter. Paint sets the
 * painter's Tone and TintEnd, draws the sprite either whole or as a grey base with a coloured band
 * over it, then adds the shine on top. Both settings persist on the painter between draws, so they
 * are cleared before Paint returns; otherwise the next thing drawn would inherit them.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Ui.Batching;

namespace Skyline.Engine.Ui.Elements;

/// <summary>
/// Draws a sprite with its material's values: "_Grayscale" (0..1), "_Color1" and "_Color2" (a left-to-right gradient), "_Progress" (0..1,
/// the coloured fraction from the bottom), "_ShineTime" (seconds since the shine sweep began).
/// </summary>
internal static class ImageMaterial
{
    private const float SecondsBetweenShines = 2.5f;
    private const float SecondsToCross = 0.7f;
    private const float ShineWidth = 0.18f;

    private static readonly Color Unlit = new(0.35f, 0.37f, 0.45f);

    public static void Paint(UiPainter brush, MaterialValues values, Rect area, Sprite sprite, Color color)
    {
        brush.Tone = new Color(0f, 0f, 0f, values.GetFloat("_Grayscale"));
        brush.TintEnd = values.TryGet("_Color2", out _) ? (Multiply(values.GetColor("_Color2"), color), area) : null;
        var start = Multiply(values.GetColor("_Color1", Color.White), color);
        if (values.TryGet("_Progress", out var progress) && progress.X < 1f)
        {
            // Replaces the tone from "_Grayscale", which therefore has no effect while progress is
            // below 1.
            brush.Tone = new Color(0f, 0f, 0f, 1f);
            brush.Sprite(area, sprite, Multiply(Unlit, color));
            brush.Tone = default;
            PaintBand(brush, area, sprite, start, 0f, Math.Clamp(progress.X, 0f, 1f));
        }
        else
        {
            brush.Sprite(area, sprite, start);
        }

        // Cleared before the shine, so that the gradient does not colour it.
        brush.TintEnd = null;
        if (values.TryGet("_ShineTime", out var time))
        {
            // The sweep repeats every 2.5 s and crosses in 0.7 s: a time of 2.85 leaves 0.35,
            // which gives progress 0.5. A remainder of 0.7 or more gives at least 1, and nothing
            // is drawn until the next round.
            PaintShine(brush, area, sprite, color, time.X % SecondsBetweenShines / SecondsToCross);
        }

        brush.Tone = default;
    }

    /// <summary>Overlays the sprite in white within a slanted band that is brightest in the middle.</summary>
    private static void PaintShine(UiPainter brush, Rect area, Sprite sprite, Color color, float progress)
    {
        if (progress >= 1f)
        {
            return;
        }

        brush.Tone = Rgba.White with { A = 0 };
        var (lean, width) = (area.Height * 0.35f, area.Width * ShineWidth);
        // Runs from lean + width left of the area at progress 0 to as far right of it at 1; 0.5 is
        // the area's centre.
        var middle = area.X - lean - width + progress * (area.Width + (lean + width) * 2f);
        for (var step = -2; step <= 2; step++)
        {
            // Five adjoining strips, each half of width across, get alpha factors 0.14, 0.32, 0.5,
            // 0.32 and 0.14.
            var left = middle + (step - 0.5f) * width / 2f;
            var right = left + width / 2f;
            Span<Vector2> band =
            [
                new(left - lean, area.Y), new(left + lean, area.Top), new(right + lean, area.Top), new(right - lean, area.Y),
            ];
            // A strip wholly beyond the left or right edge collapses to zero width.
            Clamp(band, area);
            brush.SpritePart(area, sprite, new Color(1f, 1f, 1f, color.A * (0.5f - MathF.Abs(step) * 0.18f)), band);
        }
    }

    private static void PaintBand(UiPainter brush, Rect area, Sprite sprite, Color color, float from, float to)
    {
        float low = area.Y + area.Height * from, high = area.Y + area.Height * to;
        brush.SpritePart(area, sprite, color, [new(area.X, low), new(area.X, high), new(area.Right, high), new(area.Right, low)]);
    }

    private static void Clamp(Span<Vector2> points, Rect area)
    {
        foreach (ref var point in points)
        {
            point = Vector2.Clamp(point, area.Min, area.Max);
        }
    }

    private static Color Multiply(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);
}
