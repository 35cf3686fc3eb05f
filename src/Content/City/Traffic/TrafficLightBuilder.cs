using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Units;
using Skyline.World.TrafficLights;

namespace Skyline.Content.City.Traffic;

/// <summary>Builds the city's traffic lights as two groups, one for each direction of its streets, which take turns.</summary>
public static class TrafficLightBuilder
{
    /// <summary>How far before the crossing cars are held: behind the zebra.</summary>
    public const float StopLine = 4.2f;

    private const float BarrierThickness = 0.1f;

    /// <summary>A probe ignores what it starts in, so a car must still be clear of the barrier when it stands at the line.</summary>
    private const float BarrierDistance = StopLine - CityTraffic.ProbeRadius - BarrierThickness / 2f;

    private static readonly Vector3[] Heads = [new(-0.36f, 4.9f, 3.9f), new(-0.4f, 3.1f, 0f)];

    private static readonly (TrafficLightState State, float Height, Color Color)[] Lamps =
    [
        (TrafficLightState.Stop, 0.3f, Color.Hex(0xFF3A28)),
        (TrafficLightState.Wait, 0f, Color.Hex(0xFFC428)),
        (TrafficLightState.Move, -0.3f, Color.Hex(0x40F078)),
    ];

    public static SceneObject Build(CityPlan plan, LayerTable layers)
    {
        var root = new SceneObject("Traffic lights");
        var material = new Material("Traffic lamps", ShaderKind.Glow);
        foreach (var isAlongX in new[] { true, false })
        {
            var group = new SceneObject(isAlongX ? "East and west" : "North and south", root);
            var poles = plan.Props.Where(prop => prop.Kind == PropKind.TrafficLight && prop.Heading % 180f == 0f == isAlongX).ToList();
            var roads = plan.Roads.Where(road => road.End.HasTrafficLights && road.Street.IsAlongX == isAlongX);
            group.Add(new TrafficLightController
            {
                IsStopSignalFirst = isAlongX,
                StopObjects = [BuildBarriers(group, roads, layers[WorldLayers.CarStopSignal])],
                SignalSet = [.. Lamps.Select(lamp => new TrafficLightSignalState(lamp.State, BuildLamps(group, poles, lamp, material)))],
            });
        }

        return root;
    }

    private static SceneObject BuildBarriers(SceneObject group, IEnumerable<Carriageway> roads, int layer)
    {
        var barriers = new SceneObject("Barriers", group) { Layer = layer };
        foreach (var road in roads)
        {
            // Only as wide as the lanes' centres are apart, so that the rays of turning cars miss it.
            var (left, right) = (road.Lanes[0], road.Lanes[^1]);
            var center = (left.Output + right.Output) / 2f - (left.Output - left.Input).Normalized() * BarrierDistance;
            var size = Vector3.Abs(left.Output - right.Output) + new Vector3(BarrierThickness, 2f, BarrierThickness);
            barriers.Add(new BoxCollider { Center = center + Maths.Up, Size = size, IsTrigger = true });
        }

        return barriers;
    }

    /// <summary>All lit lamps of one colour in one mesh: switching it costs nothing, and redraws no static shadow.</summary>
    private static SceneObject BuildLamps(
        SceneObject group, List<Prop> poles, (TrafficLightState State, float Height, Color Color) lamp, Material material)
    {
        const float half = 0.135f;
        var mesh = new MeshBuilder { Color = lamp.Color };
        foreach (var pole in poles)
        {
            mesh.Transform = Matrix4x4.CreateFromQuaternion(Maths.Euler(0f, pole.Heading, 0f)) * Matrix4x4.CreateTranslation(pole.Position);
            foreach (var at in Heads.Select(head => head + Maths.Up * lamp.Height))
            {
                mesh.Polygon(
                    at + new Vector3(0f, -half, -half), at + new Vector3(0f, -half, half),
                    at + new Vector3(0f, half, half), at + new Vector3(0f, half, -half));
            }
        }

        var lamps = new SceneObject($"{lamp.State}", group) { IsActive = lamp.State == TrafficLightState.Stop };
        lamps.Add(new MeshRenderer(mesh.Build(lamps.Name), material) { CastsShadow = false });
        return lamps;
    }
}
