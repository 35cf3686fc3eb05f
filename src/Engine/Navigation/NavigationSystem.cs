using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Navigation;

/// <summary>Answers navigation queries on the loaded mesh and keeps track of obstacles and agents. Without a mesh, queries fail.</summary>
public sealed class NavigationSystem
{
    /// <summary>How far the ends of a path may be from the mesh.</summary>
    public const float SnapDistance = 2f * NavMesh.AgentHeight;

    private readonly List<Bounds> _obstacles = [];
    private PathFinder? _pathFinder;

    internal NavigationSystem()
    {
    }

    /// <summary>Changes with the mesh and its obstacles; paths computed for another version may be blocked.</summary>
    public int Version { get; private set; }

    internal List<AvoidanceAgent> Agents { get; } = [];

    internal NavMesh? Mesh
    {
        get;
        set
        {
            foreach (var obstacle in _obstacles)
            {
                field?.RemoveObstacle(obstacle);
                value?.AddObstacle(obstacle);
            }

            field = value;
            _pathFinder = value is null ? null : new PathFinder(value);
            Version++;
        }
    }

    /// <summary>Finds the nearest mesh point within a distance; on failure the result is the given point.</summary>
    public bool TryFindNearest(Vector3 point, float maxDistance, NavAreas areas, out Vector3 nearest)
    {
        var polygon = Mesh?.FindNearest(point, maxDistance, areas);
        nearest = polygon?.ClosestPoint(point) ?? point;
        return polygon is not null;
    }

    /// <summary>Computes a path between the mesh points nearest to its ends. Allocates only where it bakes a tile.</summary>
    public NavPathStatus FindPath(Vector3 from, Vector3 to, NavAreas areas, NavPath path)
    {
        path.Clear();
        path.Version = Version;
        if (Mesh?.FindNearest(from, SnapDistance, areas) is { } start && Mesh.FindNearest(to, SnapDistance, areas) is { } goal)
        {
            _pathFinder!.Find(start, from, goal, to, areas, path);
        }

        return path.Status;
    }

    internal void AddObstacle(Bounds box)
    {
        _obstacles.Add(box);
        Mesh?.AddObstacle(box);
        Version++;
    }

    internal void RemoveObstacle(Bounds box)
    {
        _obstacles.Remove(box);
        Mesh?.RemoveObstacle(box);
        Version++;
    }
}
