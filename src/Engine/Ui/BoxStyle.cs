using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Ui;

/// <summary>How a box looks: its colours, corners, border and shadow, measured in canvas units.</summary>
public readonly record struct BoxStyle
{
    public Color Fill { get; init; }

    /// <summary>The gradient's end colour; null for a solid fill.</summary>
    public Color? FillEnd { get; init; }

    /// <summary>Gradient direction in degrees: 0 runs down, 90 to the right.</summary>
    public float FillAngle { get; init; }

    public Corners Radius { get; init; }

    /// <summary>Horizontal skew of the top edge, as a fraction of the height.</summary>
    public float Slant { get; init; }

    /// <summary>The width of the border, which lies inside the box.</summary>
    public float Border { get; init; }

    public Color BorderColor { get; init; }

    /// <summary>The width of the outline, which lies outside the box.</summary>
    public float Outline { get; init; }

    public Color OutlineColor { get; init; }

    public Color ShadowColor { get; init; }

    public Vector2 ShadowOffset { get; init; }

    /// <summary>Blur radius of the shadow; 0 gives a hard edge.</summary>
    public float ShadowBlur { get; init; }

    public static BoxStyle Lerp(in BoxStyle a, in BoxStyle b, float t) => b with
    {
        Fill = Color.Lerp(a.Fill, b.Fill, t),
        FillEnd = a.FillEnd is null && b.FillEnd is null ? null : Color.Lerp(a.FillEnd ?? a.Fill, b.FillEnd ?? b.Fill, t),
        Border = Maths.Lerp(a.Border, b.Border, t),
        BorderColor = Color.Lerp(a.BorderColor, b.BorderColor, t),
        Outline = Maths.Lerp(a.Outline, b.Outline, t),
        OutlineColor = Color.Lerp(a.OutlineColor, b.OutlineColor, t),
        ShadowColor = Color.Lerp(a.ShadowColor, b.ShadowColor, t),
        ShadowOffset = Vector2.Lerp(a.ShadowOffset, b.ShadowOffset, t),
        ShadowBlur = Maths.Lerp(a.ShadowBlur, b.ShadowBlur, t),
    };
}
