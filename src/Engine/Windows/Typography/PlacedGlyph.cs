using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Windows.Typography;

/// <summary>A glyph of a laid out text. The pen is the point on the base line where it begins, with y up from the first line's top.</summary>
public readonly record struct PlacedGlyph(Font Font, int Glyph, float Size, Vector2 Pen, Color? Color, int Link);
