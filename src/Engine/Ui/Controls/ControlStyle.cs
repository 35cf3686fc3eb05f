using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Ui.Controls;

/// <summary>How a control looks in one of its states.</summary>
public readonly record struct ControlStyle(BoxStyle Box)
{
    public Color Text { get; init; } = Color.White;

    public float Scale { get; init; } = 1f;

    /// <summary>Visual offset, such as downward while pressed.</summary>
    public Vector2 Shift { get; init; }

    internal static ControlStyle Lerp(in ControlStyle a, in ControlStyle b, float t) => new(BoxStyle.Lerp(a.Box, b.Box, t))
    {
        Text = Color.Lerp(a.Text, b.Text, t),
        Scale = Maths.Lerp(a.Scale, b.Scale, t),
        Shift = Vector2.Lerp(a.Shift, b.Shift, t),
    };
}
