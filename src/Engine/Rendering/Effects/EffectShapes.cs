using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>The texture atlas of all particle shapes.</summary>
public static class EffectShapes
{
    private const int Cell = 128;
    private const int Columns = 4;
    private const int Rows = 3;

    private static readonly Lazy<Texture> Painted = new(Paint);

    /// <summary>Generated once per process and never changed.</summary>
    public static Texture Atlas => Painted.Value;

    public static UvRect Region(EffectShape shape)
    {
        float column = (int)shape % Columns, row = (int)shape / Columns;
        return new UvRect(column / Columns, row / Rows, (column + 1f) / Columns, (row + 1f) / Rows);
    }

    private static Texture Paint()
    {
        var atlas = new Texture("Effect shapes", Cell * Columns, Cell * Rows) { IsReadable = true };
        foreach (var shape in Enum.GetValues<EffectShape>())
        {
            var (left, top) = ((int)shape % Columns * Cell, (int)shape / Columns * Cell);
            for (var y = 0; y < Cell; y++)
            {
                for (var x = 0; x < Cell; x++)
                {
                    // From -1 to 1 over a cell, y up.
                    var spot = new Vector2(x + 0.5f - Cell / 2, Cell / 2 - y - 0.5f) / (Cell / 2 - 4);
                    var (opacity, shade) = At(shape, spot);
                    atlas[left + x, top + y] = new Color(shade, shade, shade, Math.Clamp(opacity, 0f, 1f));
                }
            }
        }

        return atlas;
    }

    private static (float Opacity, float Shade) At(EffectShape shape, Vector2 spot)
    {
        const float sharp = Cell / 2;
        var distance = spot.Length();
        var angle = MathF.Atan2(spot.Y, spot.X);
        return shape switch
        {
            EffectShape.Dot => ((1f - distance) * sharp, 1f),
            EffectShape.Glow => (MathF.Pow(MathF.Max(1f - distance, 0f), 1.6f), 1f),
            EffectShape.Ring => ((0.07f - MathF.Abs(distance - 0.9f)) * sharp, 1f),
            EffectShape.Puff => Puff(spot, sharp),
            EffectShape.Spark => ((0.14f - MathF.Abs(spot.X * spot.Y) * 6f - distance * 0.14f) * sharp, 1f),
            EffectShape.Streak => ((0.22f * (1f - spot.X * spot.X) - MathF.Abs(spot.Y)) * sharp, 1f),
            EffectShape.Burst => Burst(distance, angle, sharp),
            EffectShape.Crack => (Crack(distance, angle) * sharp, 1f),
            EffectShape.Note => Note(spot, sharp),
            _ => (
                (0.8f - MathF.Max(MathF.Abs(spot.X * 1.1f + spot.Y * 0.3f), MathF.Abs(spot.Y * 1.3f - spot.X * 0.4f))) * sharp,
                spot.X + spot.Y > 0f ? 1f : 0.75f),
        };
    }

    private static (float Opacity, float Shade) Burst(float distance, float angle, float sharp)
    {
        var spike = MathF.Abs(2f * Fraction(angle * 9f / MathF.Tau) - 1f);
        var depth = 0.50f + spike * spike * (0.38f + 0.11f * MathF.Sin(angle * 4f)) - distance;
        return (depth * sharp * 0.5f, float.Lerp(0.1f, 1f, Math.Clamp((depth - 0.05f - 0.09f * spike) * sharp * 0.5f, 0f, 1f)));
    }

    private static float Crack(float distance, float angle)
    {
        var zigzag = (MathF.Abs(Fraction(distance * 3.5f + MathF.Sin(angle * 2f)) - 0.5f) - 0.25f) * 0.7f;
        var ray = 0.036f * (0.85f + 0.15f * MathF.Sin(angle * 3f) - distance)
            - MathF.Abs(Fraction(angle * 9f / MathF.Tau + zigzag) - 0.5f) * distance * 0.7f;
        var rim = 0.012f - MathF.Abs(distance - 0.36f - 0.05f * MathF.Sin(angle * 5f));
        return MathF.Max(ray, rim) + 0.004f * (1f - distance);
    }

    private static (float Opacity, float Shade) Note(Vector2 spot, float sharp)
    {
        const float outline = 0.1f;
        var head = spot - new Vector2(-0.2f, -0.5f);
        var depth = MathF.Max(
            0.3f - new Vector2(head.X + head.Y * 0.3f, (head.Y - head.X * 0.3f) * 1.35f).Length(),
            MathF.Max(Line(new(0.06f, -0.45f), new(0.06f, 0.72f)), Line(new(0.06f, 0.72f), new(0.5f, 0.22f))));
        return ((depth + outline) * sharp, float.Lerp(0.1f, 1f, Math.Clamp(depth * sharp, 0f, 1f)));

        float Line(Vector2 from, Vector2 to)
        {
            var along = Math.Clamp(Vector2.Dot(spot - from, to - from) / (to - from).LengthSquared(), 0f, 1f);
            return 0.085f - Vector2.Distance(spot, Vector2.Lerp(from, to, along));
        }
    }

    private static (float Opacity, float Shade) Puff(Vector2 spot, float sharp)
    {
        var depth = MathF.Max(
            0.58f - Vector2.Distance(spot, new Vector2(-0.34f, -0.22f)),
            MathF.Max(
                0.52f - Vector2.Distance(spot, new Vector2(0.40f, -0.2f)), 0.56f - Vector2.Distance(spot, new Vector2(0.04f, 0.34f))));
        // Two tones, lit from above.
        return (depth * sharp, spot.Y + depth * 0.6f > 0.02f ? 1f : 0.8f);
    }

    private static float Fraction(float value) => value - MathF.Floor(value);
}
