using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Ui.Batching;

/// <summary>A colour in four bytes, as vertices and pixels hold it; the red byte comes first in memory.</summary>
public readonly record struct Rgba(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Rgba White = new(255, 255, 255);
    public static readonly Rgba Clear = default;

    public static implicit operator Rgba(Color color) => new(ToByte(color.R), ToByte(color.G), ToByte(color.B), ToByte(color.A));

    public Rgba WithAlpha(float factor) => this with { A = ToByte(A / 255f * factor) };

    public static Rgba Lerp(Rgba a, Rgba b, float t) =>
        new(Mix(a.R, b.R, t), Mix(a.G, b.G, t), Mix(a.B, b.B, t), Mix(a.A, b.A, t));

    private static byte Mix(byte a, byte b, float t) => (byte)(a + (b - a) * Math.Clamp(t, 0f, 1f) + 0.5f);

    private static byte ToByte(float channel) => (byte)(Math.Clamp(channel, 0f, 1f) * 255f + 0.5f);
}
