using System.Numerics;

namespace Skyline.Engine.Ui.Shapes;

/// <summary>Receives a shape's contours in order; each closes implicitly.</summary>
public interface IPathSink
{
    void MoveTo(Vector2 point);

    void LineTo(Vector2 point);

    void CurveTo(Vector2 control, Vector2 point);

    void CurveTo(Vector2 control, Vector2 secondControl, Vector2 point);
}
