using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.World.Crowd;

namespace Skyline.Content.City.Traffic;

/// <summary>Builds the pedestrians' waypoints. Links point north or east, so that a walk leads somewhere instead of to and fro.</summary>
internal static class WaypointBuilder
{
    private static readonly Vector2 AtKerb = new(0.5f, 3f);
    private static readonly Vector2 AtShopWindow = new(2f, 7f);

    public static Dictionary<Walkway, CityCrowdWaypoint> Build(CityPlan plan, SceneObject parent)
    {
        var root = new SceneObject("Waypoints", parent);
        var waypoints = new Dictionary<Walkway, CityCrowdWaypoint>();
        foreach (var (index, walkway) in plan.Walkways.Index())
        {
            var wait = walkway.Next.Count > 2 ? AtKerb : index % 5 == 0 ? AtShopWindow : Vector2.Zero;
            var point = new SceneObject("Waypoint", root) { Position = walkway.Position };
            waypoints.Add(walkway, point.Add(new CityCrowdWaypoint { UnitWaitDuration = wait }));
        }

        foreach (var (walkway, waypoint) in waypoints)
        {
            waypoint.NextPoint.AddRange(
                from next in walkway.Next
                where Vector3.Dot(next.Position - walkway.Position, Maths.Right + Maths.Forward) > 0f
                select waypoints[next]);
        }

        return waypoints;
    }
}
