/*
 * Paints a BoxStyle over the element's rectangle, multiplied by the inherited Color, and states no
 * preferred size of its own.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Batching;

namespace Skyline.Engine.Ui.Elements;

/// <summary>A rectangle with round corners, a gradient, a border and a shadow.</summary>
public sealed class Box : Graphic
{
    private BoxStyle _style;

    public BoxStyle Style
    {
        get => _style;
        set => SetVisual(ref _style, value);
    }

    protected internal override void Paint(UiPainter brush, Rect area)
    {
        // White would multiply everything by 1, so the style passes through without a tinted copy.
        if (Color == Color.White)
        {
            brush.Box(area, _style);
            return;
        }

        // The shadow keeps its own hue and only fades with Color's alpha; a null FillEnd stays
        // null.
        brush.Box(area, _style with
        {
            Fill = Tinted(_style.Fill),
            FillEnd = _style.FillEnd is { } end ? Tinted(end) : null,
            BorderColor = Tinted(_style.BorderColor),
            OutlineColor = Tinted(_style.OutlineColor),
            ShadowColor = _style.ShadowColor with { A = _style.ShadowColor.A * Color.A },
        });
    }

    private Color Tinted(Color color) => new(color.R * Color.R, color.G * Color.G, color.B * Color.B, color.A * Color.A);
}
