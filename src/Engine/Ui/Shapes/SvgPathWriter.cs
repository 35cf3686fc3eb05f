using System.Globalization;
using System.Numerics;
using System.Text;

namespace Skyline.Engine.Ui.Shapes;

/// <summary>Writes a shape as SVG path data, applying a transform.</summary>
public sealed class SvgPathWriter(Matrix3x2 placement) : IPathSink
{
    private readonly StringBuilder _path = new();

    /// <summary>Applied to the following contours.</summary>
    public Matrix3x2 Transform { get; set; } = placement;

    public void MoveTo(Vector2 point)
    {
        Close();
        Write('M', point);
    }

    public void LineTo(Vector2 point) => Write('L', point);

    public void CurveTo(Vector2 control, Vector2 point) => Write('Q', control, point);

    public void CurveTo(Vector2 control, Vector2 secondControl, Vector2 point) => Write('C', control, secondControl, point);

    public override string ToString()
    {
        Close();
        return _path.ToString();
    }

    private void Close()
    {
        if (_path.Length > 0 && _path[^1] != 'Z')
        {
            _path.Append('Z');
        }
    }

    private void Write(char command, params ReadOnlySpan<Vector2> points)
    {
        _path.Append(command);
        foreach (var point in points)
        {
            var placed = Vector2.Transform(point, Transform);
            _path.Append(CultureInfo.InvariantCulture, $"{placed.X:0.##} {placed.Y:0.##} ");
        }
    }
}
