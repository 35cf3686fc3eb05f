using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Numerics;

namespace Skyline.Engine.Drawing.Effects;

/// <summary>Collects the quads of effects as one camera sees them.</summary>
public sealed class EffectQuads
{
    private EffectPoint[] _points = new EffectPoint[4096];
    private int _count;

    /// <summary>Four per quad, in winding order.</summary>
    public ReadOnlySpan<EffectPoint> Points => _points.AsSpan(0, _count);

    public Camera Camera { get; private set; } = null!;

    public void Begin(Camera camera)
    {
        Camera = camera;
        _count = 0;
    }

    /// <summary>Adds a quad given by its centre, its two half axes and a texture region.</summary>
    public void Add(Vector3 center, Vector3 right, Vector3 up, Rectangle part, Color color, float glow = 0f)
    {
        var points = Take();
        points[0] = new EffectPoint(center - right - up, new Vector2(part.Left, part.Bottom), color, glow);
        points[1] = new EffectPoint(center - right + up, new Vector2(part.Left, part.Top), color, glow);
        points[2] = new EffectPoint(center + right + up, new Vector2(part.Right, part.Top), color, glow);
        points[3] = new EffectPoint(center + right - up, new Vector2(part.Right, part.Bottom), color, glow);
    }

    /// <summary>Reserves the vertices of one quad; the span is valid until the next call.</summary>
    public Span<EffectPoint> Take()
    {
        if (_count + 4 > _points.Length)
        {
            Array.Resize(ref _points, _points.Length * 2);
        }

        _count += 4;
        return _points.AsSpan(_count - 4, 4);
    }
}
