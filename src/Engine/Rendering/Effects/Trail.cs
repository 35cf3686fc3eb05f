using System.Numerics;
using System.Runtime.InteropServices;

namespace Skyline.Engine.Rendering.Effects;

/// <summary>A ribbon along the path its object has travelled; the first point is the object's position.</summary>
public sealed class Trail : Ribbon
{
    private readonly List<Vector3> _path = [];
    private readonly List<double> _times = [];

    /// <summary>Seconds until a point expires.</summary>
    public float Lifetime { get; set; } = 0.4f;

    /// <summary>Minimum distance between two points, in metres.</summary>
    public float Spacing { get; set; } = 0.08f;

    /// <summary>Whether new points are added; the rest of the trail fades in any case.</summary>
    public bool IsEmitting { get; set; } = true;

    public void Clear()
    {
        _path.Clear();
        _times.Clear();
    }

    public override void Draw(EffectQuads quads) => Draw(quads, CollectionsMarshal.AsSpan(_path));

    protected override void OnDisabled()
    {
        base.OnDisabled();
        Clear();
    }

    protected override void OnLateFrame()
    {
        var now = Runtime.Clock.GameTime;
        while (_times.Count > 0 && now - _times[^1] > Lifetime)
        {
            _times.RemoveAt(_times.Count - 1);
            _path.RemoveAt(_path.Count - 1);
        }

        if (!IsEmitting)
        {
            return;
        }

        var position = Object.Position;
        if (_path.Count < 2 || Vector3.Distance(_path[1], position) >= Spacing)
        {
            _path.Insert(0, position);
            _times.Insert(0, now);
        }
        else
        {
            // The head stays with the object between two fixed points.
            _path[0] = position;
            _times[0] = now;
        }
    }
}
