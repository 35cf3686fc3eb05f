using System.Numerics;

namespace Skyline.Engine.Windows.Shapes;

/// <summary>Takes the contours of a shape, one after the other; each closes by itself.</summary>
public interface IOutline
{
    void MoveTo(Vector2 point);

    void LineTo(Vector2 point);

    void CurveTo(Vector2 control, Vector2 point);

    void CurveTo(Vector2 control, Vector2 secondControl, Vector2 point);
}
