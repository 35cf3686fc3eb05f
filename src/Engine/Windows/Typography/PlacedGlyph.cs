using System.Numerics;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Windows.Typography;

/// <summary>A glyph of a laid out text. It begins at the pen, a point on its base line, with y up from the first line's top.</summary>
public readonly record struct PlacedGlyph(Font Font, int Glyph, float Size, Vector2 Pen, Color? Color, int Link);
