using System.Numerics;

namespace Skyline.Engine.Core.Numerics;

/// <summary>A cubic Bézier curve, sampled so that it can be followed at a constant speed. Reshaping it allocates nothing.</summary>
public sealed class BezierPath
{
    private const int Segments = 24;

    private readonly float[] _distances = new float[Segments + 1];
    private Vector3 _start, _startHandle, _endHandle, _end;

    public float Length => _distances[Segments];

    public void Set(Vector3 start, Vector3 startHandle, Vector3 endHandle, Vector3 end)
    {
        _start = start;
        _startHandle = startHandle;
        _endHandle = endHandle;
        _end = end;
        for (var i = 1; i <= Segments; i++)
        {
            _distances[i] = _distances[i - 1] + Vector3.Distance(Point((i - 1f) / Segments), Point((float)i / Segments));
        }
    }

    /// <summary>Past the end, the end.</summary>
    public Vector3 PointAt(float distance) => Point(ParameterAt(distance));

    /// <summary>Zero on a path without length.</summary>
    public Vector3 DirectionAt(float distance)
    {
        var t = ParameterAt(distance);
        var u = 1f - t;
        return (u * u * (_startHandle - _start) + 2f * u * t * (_endHandle - _startHandle) + t * t * (_end - _endHandle)).Normalized();
    }

    private Vector3 Point(float t)
    {
        var u = 1f - t;
        return u * u * u * _start + 3f * u * t * (u * _startHandle + t * _endHandle) + t * t * t * _end;
    }

    private float ParameterAt(float distance)
    {
        for (var i = 1; i <= Segments; i++)
        {
            if (distance < _distances[i])
            {
                return (i - 1 + Maths.InverseLerp(_distances[i - 1], _distances[i], distance)) / Segments;
            }
        }

        return 1f;
    }
}
