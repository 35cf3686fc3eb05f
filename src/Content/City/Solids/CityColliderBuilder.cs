using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Movement.Anchors;
using Skyline.Units;

namespace Skyline.Content.City.Solids;

/// <summary>Builds the city's colliders: ground, seabed, buildings and the outer border.</summary>
internal sealed class CityColliderBuilder(CityPlan plan, LayerTable layers)
{
    private const float Thickness = 6f;
    /// <summary>A perch stands out this far, so that the edge below it does not hide its rim.</summary>
    private const float PerchMargin = 0.02f;

    private readonly SceneObject _root = new("Solids");

    public SceneObject Build()
    {
        AddGround();
        AddBridges();
        AddBorder();
        foreach (var building in plan.Buildings)
        {
            AddBuilding(building);
        }

        AddProps();
        AddSwingTargets();
        AddAnchors();
        AddSwingVolumes();

        return _root;
    }

    private void AddGround()
    {
        var ground = Group("Ground", WorldLayers.Environment, WorldLayers.FloorTag);
        AddBox(ground, plan.FullArea, CityPlan.SeabedHeight - Thickness, CityPlan.SeabedHeight);
        foreach (var land in plan.Land)
        {
            AddBox(ground, land, CityPlan.SeabedHeight - Thickness, 0f);
            AddShore(ground, new Vector2(land.MaxX, land.Center.Y), Vector2.UnitX, land.Depth);
            AddShore(ground, new Vector2(land.MinX, land.Center.Y), -Vector2.UnitX, land.Depth);
            AddShore(ground, new Vector2(land.Center.X, land.MaxZ), Vector2.UnitY, land.Width);
            AddShore(ground, new Vector2(land.Center.X, land.MinZ), -Vector2.UnitY, land.Width);
        }

        foreach (var bastion in plan.Bastions)
        {
            AddBox(ground, bastion, CityPlan.SeabedHeight - Thickness, 0f);
        }
    }

    /// <summary>A slope from the edge of the land down to the bed.</summary>
    private static void AddShore(SceneObject ground, Vector2 edge, Vector2 outward, float length)
    {
        // The foot of the slope goes on below the bed, so that no rim is left there.
        const float buried = 1f;
        var down = Vector3.Normalize(new Vector3(outward.X * CityPlan.ShoreWidth, CityPlan.SeabedHeight, outward.Y * CityPlan.ShoreWidth));
        var side = Vector3.Cross(Vector3.UnitY, down);
        var up = Vector3.Normalize(Vector3.Cross(down, side));
        var run = new Vector2(CityPlan.ShoreWidth, CityPlan.SeabedHeight).Length() + buried;
        var slope = new SceneObject("Shore", ground) { Layer = ground.Layer, Tag = ground.Tag };
        slope.SetPositionAndRotation(
            new Vector3(edge.X, 0f, edge.Y) + down * (run * 0.5f) - up * (Thickness * 0.5f), Maths.LookRotation(down, up));
        slope.Add(new BoxCollider { Size = new Vector3(length, Thickness, run) });
    }

    private void AddBridges()
    {
        var bridges = Group("Bridges", WorldLayers.Environment, WorldLayers.FloorTag);
        foreach (var bridge in plan.Bridges)
        {
            AddBox(bridges, bridge, -CityPlan.BridgeThickness, 0f);
        }
    }

    /// <summary>Invisible walls and a ceiling around everything.</summary>
    private void AddBorder()
    {
        const float thickness = 20f;
        var border = Group("Border", WorldLayers.AreaCollider, WorldLayers.UnwalkableTag);
        var whole = plan.FullArea;
        const float bottom = CityPlan.SeabedHeight - Thickness;
        AddBox(border, whole.Shrunk(-thickness), CityPlan.Ceiling, CityPlan.Ceiling + thickness);
        AddBox(border, whole with { MinX = whole.MinX - thickness, MaxX = whole.MinX }, bottom, CityPlan.Ceiling);
        AddBox(border, whole with { MinX = whole.MaxX, MaxX = whole.MaxX + thickness }, bottom, CityPlan.Ceiling);
        AddBox(border, whole with { MinZ = whole.MinZ - thickness, MaxZ = whole.MinZ }, bottom, CityPlan.Ceiling);
        AddBox(border, whole with { MinZ = whole.MaxZ, MaxZ = whole.MaxZ + thickness }, bottom, CityPlan.Ceiling);
    }

    private void AddBuilding(Building building)
    {
        var house = Group(building.Kind.ToString(), WorldLayers.Environment, "");
        foreach (var volume in building.SolidVolumes)
        {
            AddBox(house, volume.Area, -1f, volume.Top);
        }
    }

    private void AddProps()
    {
        var groups = new Dictionary<(PropKind, string), SceneObject>();
        foreach (var prop in plan.Props)
        {
            foreach (var solid in PropCollider.Of(prop))
            {
                var layer = solid.StopsBodiesOnly ? WorldLayers.AreaCollider
                    : solid.BlocksAirborne ? WorldLayers.Environment
                    : WorldLayers.EnvironmentDecor;
                if (!groups.TryGetValue((prop.Kind, layer), out var group))
                {
                    // A run up a sign on a roof's edge would end on its thin top, and throw the hero back into the street. One up a fountain's
                    // column would lead through the bowl above.
                    var tag = prop.Kind is PropKind.Billboard or PropKind.Fountain ? WorldLayers.UnwalkableTag : "";
                    group = Group(prop.Kind.ToString(), layer, tag);
                    groups.Add((prop.Kind, layer), group);
                }

                var bounds = solid.BoundsOn(prop);
                group.Add<Collider>(solid switch
                {
                    { Hull: not null } => new ConvexCollider { Vertices = solid.HullOn(prop) },
                    { IsRound: true } => new CapsuleCollider { Center = bounds.Center, Radius = bounds.Size.X * 0.5f, Height = bounds.Size.Y },
                    _ => new BoxCollider { Center = bounds.Center, Size = bounds.Size },
                });
            }
        }
    }

    private void AddSwingTargets()
    {
        var size = new Vector3(0.7f, PropCollider.LanternMastHeight, 0.7f);
        var targets = Group("Swing targets", WorldLayers.SwingTarget, "");
        foreach (var mast in plan.Props.Where(static prop => prop.Kind == PropKind.LanternMast))
        {
            targets.Add(new BoxCollider { Center = mast.Position + Vector3.UnitY * (size.Y * 0.5f), Size = size });
        }
    }

    private void AddAnchors()
    {
        var anchors = Group("Anchors", WorldLayers.WebInteraction, "");
        foreach (var perch in plan.Perches)
        {
            AddHandle(anchors, perch.Position, perch.Heading, perch.Width, perch.Width)
                .Add(new WebHandle { HasExtraSettings = perch.AimPenalty != 0f, ExtraCompensation = perch.AimPenalty });
        }

        // A zip ends at the point of a handle that is nearest to the player's aim: along a street that would be the near end of a ledge.
        var ledges = Group("Ledges", WorldLayers.Ledge, "");
        foreach (var ledge in plan.Ledges)
        {
            AddHandle(ledges, ledge.Position, ledge.Heading, ledge.Length, ledge.Width)
                .Add(new WebHandle { IsAvailableForZipping = false });
        }
    }

    /// <summary>A perched hero walks along its right axis.</summary>
    private static SceneObject AddHandle(SceneObject group, Vector3 position, float heading, float length, float width)
    {
        var handle = new SceneObject("Anchor", group)
        {
            Layer = group.Layer, LocalPosition = position, LocalRotation = Maths.Euler(0f, heading, 0f),
        };
        var size = new Vector3(length + 2f * PerchMargin, PerchMargin, width + 2f * PerchMargin);
        handle.Add(new BoxCollider { Center = Vector3.UnitY * PerchMargin, Size = size, IsTrigger = true });
        return handle;
    }

    /// <summary>Nothing collides with these: only their bounds are queried.</summary>
    private void AddSwingVolumes()
    {
        var volumes = Group("Swing volumes", WorldLayers.IgnoreRays, WorldLayers.WebSwingVolumeTag);
        volumes.Add<WebSwingVolumeProvider>();
        foreach (var bounds in plan.SwingVolumes)
        {
            var volume = new SceneObject("Swing volume", volumes) { Layer = volumes.Layer, LocalPosition = bounds.Center };
            volume.Add(new BoxCollider { Size = bounds.Size, IsTrigger = true, IsEnabled = false });
        }
    }

    private SceneObject Group(string name, string layer, string tag) => new(name, _root) { Layer = layers[layer], Tag = tag };

    private static void AddBox(SceneObject holder, Area area, float bottom, float top) => holder.Add(new BoxCollider
    {
        Center = area.At((bottom + top) * 0.5f),
        Size = new Vector3(area.Width, top - bottom, area.Depth),
    });
}
