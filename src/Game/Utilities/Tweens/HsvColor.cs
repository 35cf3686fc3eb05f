using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Tweens;

/// <summary>Blends colours through hue, saturation and value, which keeps them vivid on the way.</summary>
public static class HsvColor
{
    /// <summary>Takes the shorter way round the hue circle.</summary>
    public static Color Lerp(Color from, Color to, float t)
    {
        Vector3 start = ToHsv(from), change = ToHsv(to) - start;
        change.X -= MathF.Round(change.X);
        var hsv = start + change * Math.Clamp(t, 0f, 1f);
        return new Color(Channel(5f), Channel(3f), Channel(1f));

        float Channel(float offset)
        {
            var sector = (offset + (hsv.X + 2f) * 6f) % 6f;
            return hsv.Z * (1f - hsv.Y * Math.Clamp(MathF.Min(sector, 4f - sector), 0f, 1f));
        }
    }

    private static Vector3 ToHsv(Color color)
    {
        var (r, g, b, _) = color;
        var value = MathF.Max(r, MathF.Max(g, b));
        var chroma = value - MathF.Min(r, MathF.Min(g, b));
        if (chroma <= 0f)
        {
            return new Vector3(0f, 0f, value);
        }

        var sector = value == r ? (g - b) / chroma : value == g ? 2f + (b - r) / chroma : 4f + (r - g) / chroma;
        return new Vector3(sector / 6f, chroma / value, value);
    }
}
