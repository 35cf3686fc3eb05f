using System.Numerics;

namespace Skyline.Content.City.Planning;

/// <summary>A pedestrian waypoint and its neighbours.</summary>
public sealed class Walkway(Vector3 position)
{
    private readonly List<Walkway> _next = [];

    public Vector3 Position { get; } = position;

    public IReadOnlyList<Walkway> Next => _next;

    internal void Join(Walkway other)
    {
        if (!_next.Contains(other))
        {
            _next.Add(other);
            other._next.Add(this);
        }
    }
}
