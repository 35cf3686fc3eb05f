using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>Collects the quads of effects as one camera sees them.</summary>
public sealed class EffectQuads
{
    private EffectVertex[] _vertices = new EffectVertex[4096];
    private int _count;

    /// <summary>Four per quad, in winding order.</summary>
    public ReadOnlySpan<EffectVertex> Vertices => _vertices.AsSpan(0, _count);

    public Camera Camera { get; private set; } = null!;

    public void Begin(Camera camera)
    {
        Camera = camera;
        _count = 0;
    }

    /// <summary>Adds a quad given by its centre, its two half axes and a texture region.</summary>
    public void Add(Vector3 center, Vector3 right, Vector3 up, UvRect part, Color color, float glow = 0f)
    {
        var points = Allocate();
        points[0] = new EffectVertex(center - right - up, new Vector2(part.Left, part.Bottom), color, glow);
        points[1] = new EffectVertex(center - right + up, new Vector2(part.Left, part.Top), color, glow);
        points[2] = new EffectVertex(center + right + up, new Vector2(part.Right, part.Top), color, glow);
        points[3] = new EffectVertex(center + right - up, new Vector2(part.Right, part.Bottom), color, glow);
    }

    /// <summary>Reserves the vertices of one quad; the span is valid until the next call.</summary>
    public Span<EffectVertex> Allocate()
    {
        if (_count + 4 > _vertices.Length)
        {
            Array.Resize(ref _vertices, _vertices.Length * 2);
        }

        _count += 4;
        return _vertices.AsSpan(_count - 4, 4);
    }
}
