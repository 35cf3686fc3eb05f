/*
 * Mixes two integers into a repeatable fraction; 24 bits divided by 2^24 keep the result below 1.
 */
namespace Skyline.Content.City.Looks;

/// <summary>Deterministic hash noise in 0..1.</summary>
internal static class HashNoise
{
    public static float At(int x, int y)
    {
        var mixed = unchecked((uint)(x * 374761393 + y * 668265263));
        mixed = (mixed ^ mixed >> 13) * 1274126177u;
        return ((mixed ^ mixed >> 16) & 0xFFFFFF) / 16777216f;
    }
}
