using System.Numerics;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.Units.Areas;

namespace Skyline.Content.City.Water;

/// <summary>Builds what water does to units: shallows and ponds are waded, deep water throws heroes back to land.</summary>
internal sealed class WaterBuilder(CityPlan plan, LayerTable layers)
{
    /// <summary>Where wading ends: about knee-deep.</summary>
    private const float DeepHeight = CityPlan.WaterHeight - 0.6f;

    /// <summary>No path leads back from lower down the shore, nor from a boat's deck.</summary>
    private const float ShorelineHeight = CityPlan.WaterHeight + 0.75f;

    /// <summary>The farther from land, the stronger the leap: each band reaches the shore without overshooting it by much.</summary>
    private static readonly (float Reach, float Up, float Forward)[] Bands =
        [(14f, 10f, 17f), (36f, 12f, 29f), (CityPlan.WaterReach, 17f, 42f)];

    private readonly SceneObject _root = new("Water");

    public SceneObject Build()
    {
        var from = 0f;
        foreach (var (reach, up, forward) in Bands)
        {
            var band = AddObject("Deep water", WorldLayers.AreaCollider);
            band.Add(new UnitDetectorAreaCollider { EnterActions = WaterActions.Leave($"Within{reach}", up, forward) });
            foreach (var area in Between(from, reach))
            {
                band.Add(BoxUpTo(DeepHeight, area));
            }

            from = reach;
        }

        AddObject("Surface", WorldLayers.CameraBlocker).Add(BoxUpTo(CityPlan.WaterHeight, plan.FullArea));
        var volume = AddObject("Water volume", WorldLayers.IgnoreRays);
        volume.Add(BoxUpTo(CityPlan.WaterHeight, plan.FullArea)).IsTrigger = true;
        volume.Add(new WaterVolume(CityPlan.WaterHeight, WaterActions.Defeat()));
        var shoreline = AddObject("Shoreline", WorldLayers.IgnoreRays);
        shoreline.Add(BoxUpTo(ShorelineHeight, plan.FullArea)).IsTrigger = true;
        shoreline.Add(new Shoreline(WaterActions.Defeat()));
        foreach (var pond in plan.Props.Where(static prop => prop.Kind == PropKind.Pond))
        {
            AddPond(pond);
        }

        foreach (var basin in plan.Props.Where(static prop => prop.Kind is PropKind.Pool or PropKind.Fountain))
        {
            AddBasin(basin);
        }

        return _root;
    }

    private void AddPond(in Prop prop)
    {
        var pond = AddObject("Pond", WorldLayers.IgnoreRays);
        pond.SetPositionAndRotation(prop.Position, Maths.Euler(0f, prop.Heading, 0f));
        pond.LocalScale = new Vector3(prop.Size, 1f, prop.Size);
        pond.Add(new ConvexCollider
        {
            Vertices = [.. ParkMeshes.PondOutline(0f), .. ParkMeshes.PondOutline(ParkMeshes.PondDepth)], IsTrigger = true,
        });
        pond.Add(new WaterVolume(prop.Position.Y + ParkMeshes.PondDepth));
    }

    /// <summary>A trigger that ends below the rim, on which one stands dry.</summary>
    private void AddBasin(in Prop prop)
    {
        const float depth = 0.2f;
        var floor = PropCollider.Of(prop)[0];
        var bounds = floor.BoundsOn(prop);
        var basin = AddObject("Basin", WorldLayers.IgnoreRays);
        var water = basin.Add<Collider>(floor.Hull is null
            ? new BoxCollider { Center = bounds.Center, Size = bounds.Size - new Vector3(1f, 0f, 1f) }
            : new ConvexCollider { Vertices = floor.HullOn(prop) });
        water.Center += Maths.Up * (depth * 0.5f);
        water.IsTrigger = true;
        basin.Add(new WaterVolume(bounds.Max.Y + depth));
        if (prop.Kind == PropKind.Fountain)
        {
            new SceneObject("Tip", basin) { Position = prop.Position + Maths.Up * 3.6f, LocalRotation = Maths.Euler(-90f, 0f, 0f) }
                .Add(new ParticleEffect(WaterEffects.FountainParticles));
        }
    }

    private static BoxCollider BoxUpTo(float top, Area area) => new()
    {
        Center = area.At((top + CityPlan.SeabedHeight) * 0.5f), Size = new Vector3(area.Width, top - CityPlan.SeabedHeight, area.Depth),
    };

    /// <summary>The water at a range of distances from land. In the canal it counts from the west bank, where all leaps go.</summary>
    private IEnumerable<Area> Between(float from, float to)
    {
        var (west, east) = (plan.Land[0], plan.Land[^1]);
        var land = west with { MaxX = east.MaxX };
        var (inner, outer) = (land.Shrunk(-from), land.Shrunk(-to));
        return
        [
            outer with { MaxZ = inner.MinZ }, outer with { MinZ = inner.MaxZ },
            inner with { MinX = outer.MinX, MaxX = inner.MinX }, inner with { MinX = inner.MaxX, MaxX = outer.MaxX },
            land with { MinX = west.MaxX + from, MaxX = MathF.Min(west.MaxX + to, east.MinX) },
        ];
    }

    private SceneObject AddObject(string name, string layer) => new(name, _root) { Layer = layers[layer], Tag = WorldLayers.UnwalkableTag };
}
