using System.Numerics;
using System.Runtime.InteropServices;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>A ribbon through a list of world positions.</summary>
public sealed class Line : Ribbon
{
    private readonly List<Vector3> _points = [];

    public IReadOnlyList<Vector3> Points => _points;

    public void Set(params ReadOnlySpan<Vector3> points)
    {
        _points.Clear();
        _points.AddRange(points);
    }

    public override void Draw(EffectQuads quads) => Draw(quads, CollectionsMarshal.AsSpan(_points));
}
