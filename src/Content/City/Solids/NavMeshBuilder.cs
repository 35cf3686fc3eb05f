using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Navigation;
using Skyline.Engine.Scenes;

namespace Skyline.Content.City.Solids;

/// <summary>Builds the city's navigation mesh: streets, open ground and roofs, with buildings and props carved out.</summary>
public static class NavMeshBuilder
{
    /// <summary>How far enemies keep from the edge of a roof.</summary>
    private const float RoofMargin = 0.6f;

    public static SceneObject Build(CityPlan plan)
    {
        var mesh = new NavMesh(Box(plan.FullArea.Shrunk(CityPlan.WaterReach), 0f));
        foreach (var ground in plan.WalkingAreas)
        {
            mesh.AddSurface(Box(ground.Area, 0f), ground.Kind);
        }

        foreach (var building in plan.Buildings)
        {
            AddBuilding(mesh, building);
        }

        foreach (var prop in plan.Props)
        {
            AddProp(mesh, prop);
        }

        var root = new SceneObject("Navigation mesh");
        root.Add(new NavMeshSurface(mesh));
        return root;
    }

    private static void AddBuilding(NavMesh mesh, Building building)
    {
        // A building need not fill its lot.
        mesh.AddSurface(Box(building.Lot.Area, 0f), NavAreas.Walkable);
        foreach (var volume in building.SolidVolumes)
        {
            mesh.AddObstacle(Box(volume.Area, volume.Top));
            mesh.AddSurface(Box(volume.Area.Shrunk(RoofMargin), volume.Top), NavAreas.Walkable);
        }
    }

    private static void AddProp(NavMesh mesh, Prop prop)
    {
        var solids = PropCollider.Of(prop);
        if (prop.Kind is PropKind.Pool or PropKind.Fountain)
        {
            // As if it were level: enemies in the water would hesitate before its rim.
            mesh.AddStep(solids.Where(IsStep).Select(solid => solid.BoundsOn(prop)).Aggregate(static (all, next) => all.Union(next)));
            solids = Array.FindAll(solids, static solid => !IsStep(solid));
        }

        foreach (var solid in solids)
        {
            if (IsStep(solid))
            {
                mesh.AddStep(solid.BoundsOn(prop));
            }
            else
            {
                // Or nobody would get in between the foot of a bridge's arch and the railing.
                mesh.AddObstacle(solid.BoundsOn(prop).Expanded(solid.StopsBodiesOnly ? -0.3f : 0f));
            }
        }
    }

    /// <summary>Enemies step onto low solid props; they would sink through decor.</summary>
    private static bool IsStep(PropCollider solid) => solid.BlocksAirborne && solid.Foot.Y + solid.Size.Y <= NavMesh.StepHeight;

    private static Bounds Box(Area area, float top) => new(new Vector3(area.MinX, 0f, area.MinZ), new Vector3(area.MaxX, top, area.MaxZ));
}
