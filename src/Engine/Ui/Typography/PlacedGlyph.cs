using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Ui.Typography;

/// <summary>A glyph of laid out text. The pen is its baseline origin, y up from the top of the first line.</summary>
public readonly record struct PlacedGlyph(Font Font, int Glyph, float Size, Vector2 Pen, Color? Color, int Link)
{
    public float Opacity { get; init; } = 1f;
}
