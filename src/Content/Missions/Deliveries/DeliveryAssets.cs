using System.Numerics;
using Skyline.Combat.Equipment;
using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Content.City.Looks;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Actions;
using Skyline.Missions.Phases.Travel;
using Skyline.Movement.Anchors;
using Skyline.Units;
using Skyline.World.Registry;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>The cargo that heroes carry and the markers that show where to take it.</summary>
public static class DeliveryAssets
{
    /// <summary>Metres within which a marker counts as reached: a near miss at swinging speed is good enough.</summary>
    public const float Reach = 5f;

    /// <summary>The player sets out this far before the pick-up: from further away the hero's back would hide its ring.</summary>
    public const float StartDistance = 9f;

    /// <summary>Seconds until what is handed over has reached the recipient's feet.</summary>
    public const float HandOverTime = 0.5f;

    /// <summary>A ring to pass through.</summary>
    public static readonly GameObjectTransformConfig Ring = new(new GameObjectAssetId("Marker.Ring"));

    /// <summary>A large ring that draws the zip's aim to the spot on which it stands.</summary>
    public static readonly GameObjectTransformConfig ZipRing = new(new GameObjectAssetId("Marker.ZipRing"));

    internal static readonly Color Gold = Color.Hex(0xFFC531);

    /// <summary>Of a ring's middle above its stop.</summary>
    private const float RingHeight = 2.1f;

    private const float RingRadius = 1.9f;
    private const float ZipRingRadius = 2.7f;

    /// <summary>Outweighs every other anchor near the line of sight.</summary>
    private const float ZipRingAttraction = -14f;

    private const float BeamHeight = 90f;

    private static readonly Color PaleGold = Color.Hex(0xF6DC9A);

    /// <summary>Takes a parcel to one stop after the other, against the clock. There is a ring at each.</summary>
    public static DeliveryMissionConfig Timed(SpawnPointId pickUp, float seconds, params SpawnPointId[] stops) => new()
    {
        StartPoint = pickUp,
        SpawnPointIndicators = [Cargo.Parcel.PickUp],
        DeliveryEquipment = [Cargo.Parcel.Id],
        DeliveryTime = seconds,
        DetectDistance = Reach,
        PathPoints = [.. stops.Select(static stop => new DeliveryPointConfig(stop) { Indicators = [Ring] })],
    };

    /// <summary>Another thing than the parcel.</summary>
    public static DeliveryMissionConfig Carrying(this DeliveryMissionConfig delivery, Cargo cargo) =>
        delivery with { SpawnPointIndicators = [cargo.PickUp], DeliveryEquipment = [cargo.Id] };

    /// <summary>Every stop is a spot to zip to.</summary>
    public static DeliveryMissionConfig Zipping(this DeliveryMissionConfig delivery) =>
        delivery with { PathPoints = [.. delivery.PathPoints.Select(static stop => stop with { Indicators = [ZipRing] })] };

    /// <summary>At the last stop the hero stands still, and what he carries leaps to somebody's feet.</summary>
    public static DeliveryMissionConfig HandingOver(this DeliveryMissionConfig delivery, SceneObject receiver, Vector3 feet)
    {
        var (last, name) = (delivery.PathPoints[^1], $"Receiver{receiver.Id}");
        receiver.Add(new GameObjectRegistrar(name));
        return delivery with
        {
            PathPoints =
            [
                .. delivery.PathPoints.SkipLast(1), last with
                {
                    PhaseCompleteActions =
                    [
                        new MovePlayerToPointActionConfig(last.Point), new HandOverActionConfig(delivery.DeliveryEquipment[0], name, feet),
                    ],
                },
            ],
        };
    }

    public static ITemplate CreateRing() => CreateMarker("Ring", RingRadius, static () => null);

    /// <summary>A pale and thin ring, of the size of <see cref="ZipRing"/>.</summary>
    public static ITemplate CreatePaleRing()
    {
        MeshLods mesh = BuildRing(PaleGold, PaleGold, thickness: 0.07f);
        var glow = new Material("Marker", ShaderKind.Glow);
        return new Template<MeshRenderer>("Pale ring", () =>
        {
            var marker = new SceneObject("Pale ring");
            BuildHoop(marker, mesh, glow, ZipRingRadius);
            return marker;
        });
    }

    internal static Line CreateBeam() => new() { Width = 0.9f, Colors = new((0f, Gold.WithAlpha(0.75f)), (1f, Gold.WithAlpha(0f))) };

    /// <summary>Several rings, with a component that shows and hides them.</summary>
    internal static ITemplate CreateRow<T>(ITemplate ring, IReadOnlyList<Vector3> positions) where T : Component, new() =>
        new Template<T>(typeof(T).Name, () =>
        {
            var row = new SceneObject(typeof(T).Name);
            foreach (var position in positions)
            {
                var marker = ring.Build();
                marker.SetParent(row);
                marker.LocalPosition = position;
            }

            return row.Add<T>().Object;
        });

    public static GameObjectAsset[] CreateTemplates()
    {
        var paint = new Material("Cargo", ShaderKind.Character).With("Trail", CharacterModel.HeroTrail);
        return
        [
            new(Ring.GameObjectAssetId, CreateRing()),
            new(ZipRing.GameObjectAssetId, CreateMarker("Zip ring", ZipRingRadius, static () => null, AddZipAim)),
            .. KnittedArch.CreateTemplates(new Material("Knitting")),
            .. Cargo.All.SelectMany(cargo => CreateCargo(cargo, cargo.CreateMesh())),
        ];

        GameObjectAsset[] CreateCargo(Cargo cargo, MeshLods mesh) =>
        [
            new(cargo.ObjectId, new Template<MeshRenderer>(cargo.Name, () => BuildCargo(cargo, mesh))),
            new(cargo.PickUp.GameObjectAssetId, CreateMarker("Pick-up", RingRadius, () => BuildCargo(cargo, mesh))),
        ];

        SceneObject BuildCargo(Cargo cargo, MeshLods mesh) =>
            new SceneObject(cargo.Name).Add(new MeshRenderer(mesh, paint) { OutlineWidth = 0.01f }).Object;
    }

    public static IEnumerable<EquipmentItemConfig> CreateEquipment(IEnumerable<UnitId> heroes) =>
        heroes.SelectMany(static hero => Cargo.All.Select(cargo => cargo.CreateEquipment(hero)));

    /// <summary>A hoop under a beam of light, around what is to be picked up.</summary>
    private static Template<Checkpoint> CreateMarker(
        string name, float radius, Func<SceneObject?> createContent, Action<SceneObject>? extend = null)
    {
        MeshLods ring = BuildRing(Color.White, Gold, thickness: 0.12f);
        var glow = new Material("Marker", ShaderKind.Glow);
        return new(name, () =>
        {
            var marker = new SceneObject("Marker");
            var hoop = BuildHoop(marker, ring, glow, radius);
            var content = createContent();
            content?.SetParent(hoop, keepWorld: false);
            // The hoop looks away from the camera.
            content?.LocalRotation = Maths.Euler(0f, 180f, 0f);
            content?.LocalScale = new Vector3(1.6f);
            var beam = marker.Add(CreateBeam());
            marker.Add(new Checkpoint(hoop, beam, BeamHeight));
            extend?.Invoke(marker);
            return marker;
        });
    }

    private static void AddZipAim(SceneObject marker)
    {
        var aim = new SceneObject("Zip aim", marker) { Layer = UnitUtils.WebInteractionLayer };
        aim.Add(new BoxCollider { Center = Maths.Up * 0.1f, Size = new Vector3(0.1f), IsTrigger = true });
        aim.Add(new WebHandle { HasExtraSettings = true, ExtraCompensation = ZipRingAttraction });
    }

    private static SceneObject BuildHoop(SceneObject marker, MeshLods ring, Material glow, float radius)
    {
        var hoop = new SceneObject("Ring", marker) { LocalPosition = Maths.Up * RingHeight, LocalScale = new(radius) };
        hoop.Add(new MeshRenderer(ring, glow) { CastsShadow = false });
        return hoop;
    }

    /// <summary>Of unit radius, around the z axis.</summary>
    private static Mesh BuildRing(Color accent, Color color, float thickness)
    {
        const int segments = 24;
        var builder = new MeshBuilder();
        for (var i = 0; i < segments; i++)
        {
            builder.Color = i % 6 == 0 ? accent : color;
            builder.Bar(PointAt(i - 0.05f), PointAt(i + 1.05f), thickness);
        }

        return builder.Build("Ring");

        static Vector3 PointAt(float segment) =>
            new(MathF.Sin(segment * MathF.Tau / segments), MathF.Cos(segment * MathF.Tau / segments), 0f);
    }
}
