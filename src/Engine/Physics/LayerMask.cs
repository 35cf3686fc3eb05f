/*
 * Stores one bit per layer, so set operations are single bitwise operations. Layer numbers should
 * be 0 to 31: a uint shift uses only the low five bits of its count, so 32 would mean layer 0.
 */
namespace Skyline.Engine.Physics;

/// <summary>A set of the 32 layers.</summary>
public readonly record struct LayerMask(uint Bits)
{
    public static readonly LayerMask None = new(0u);

    public static readonly LayerMask All = new(uint.MaxValue);

    /// <summary>The mask that holds one layer only.</summary>
    public static LayerMask Of(int layer) => new(1u << layer);

    /// <summary>
    /// Duplicates collapse into one bit, and an empty list gives None.
    /// </summary>
    public static LayerMask Of(params ReadOnlySpan<int> layers)
    {
        var bits = 0u;
        foreach (var layer in layers)
        {
            bits |= 1u << layer;
        }

        return new LayerMask(bits);
    }

    public bool Contains(int layer) => (Bits >> layer & 1u) != 0u;

    public static LayerMask operator |(LayerMask a, LayerMask b) => new(a.Bits | b.Bits);

    public static LayerMask operator &(LayerMask a, LayerMask b) => new(a.Bits & b.Bits);

    public static LayerMask operator ~(LayerMask mask) => new(~mask.Bits);
}
