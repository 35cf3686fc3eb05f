using System.Numerics;
using Skyline.Combat.Equipment;
using Skyline.Configuration.Assets;
using Skyline.Content.Missions.Props;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Travel;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>The parcel that heroes carry and the markers that show where to take it.</summary>
public static class DeliveryAssets
{
    /// <summary>Metres within which a marker counts as reached: a near miss at swinging speed is good enough.</summary>
    public const float Reach = 5f;

    public static readonly EquipmentId Parcel = new(nameof(Parcel));

    /// <summary>A ring to pass through.</summary>
    public static readonly GameObjectTransformConfig Ring = new(new GameObjectAssetId("Marker.Ring"));

    /// <summary>A ring around a floating parcel.</summary>
    public static readonly GameObjectTransformConfig PickUp = new(new GameObjectAssetId("Marker.PickUp"));

    private const float RingRadius = 1.9f;
    private const float BeamHeight = 90f;

    private static readonly GameObjectAssetId ParcelObject = new("Equipment.Parcel");
    private static readonly Color Gold = Color.Hex(0xFFC531);

    /// <summary>A delivery against the clock, with a ring at every stop.</summary>
    public static DeliveryMissionConfig Timed(SpawnPointId pickUp, float seconds, params SpawnPointId[] stops) => new()
    {
        StartPoint = pickUp,
        SpawnPointIndicators = [PickUp],
        DeliveryEquipment = [Parcel],
        DeliveryTime = seconds,
        DetectDistance = Reach,
        PathPoints = [.. stops.Select(static stop => new DeliveryPointConfig(stop) { Indicators = [Ring] })],
        SuccessDeliveryRewards = [new Cash(50)],
    };

    public static GameObjectAsset[] CreateTemplates()
    {
        MeshLods ring = MissionMeshes.Ring(), parcel = MissionMeshes.Parcel();
        Material glow = new("Marker", ShaderKind.Glow), paper = new("Parcel");
        return
        [
            new(ParcelObject, new Template<MeshRenderer>("Parcel", BuildParcel)),
            new(Ring.GameObjectAssetId, new Template<Checkpoint>("Ring", () => BuildMarker(content: null))),
            new(PickUp.GameObjectAssetId, new Template<Checkpoint>("Pick-up", () => BuildMarker(BuildParcel()))),
        ];

        SceneObject BuildParcel() => new SceneObject("Parcel").Add(new MeshRenderer(parcel, paper) { OutlineWidth = 0.01f }).Object;

        SceneObject BuildMarker(SceneObject? content)
        {
            var marker = new SceneObject("Marker");
            var hoop = new SceneObject("Ring", marker) { LocalPosition = Maths.Up * (RingRadius + 0.2f), LocalScale = new(RingRadius) };
            hoop.Add(new MeshRenderer(ring, glow) { CastsShadow = false });
            content?.SetParent(hoop, keepWorld: false);
            content?.LocalScale = new Vector3(1.6f);
            var beam = marker.Add(new Line { Width = 0.9f, Colors = new((0f, Gold.WithAlpha(0.75f)), (1f, Gold.WithAlpha(0f))) });
            marker.Add(new Checkpoint(hoop, beam, BeamHeight));
            return marker;
        }
    }

    /// <summary>The parcel rides on the back, behind each hero's own gear.</summary>
    public static IEnumerable<EquipmentItemConfig> CreateEquipment(IEnumerable<UnitId> heroes) => heroes.Select(static hero =>
        new EquipmentItemConfig
        {
            Id = Parcel, UnitId = hero, ObjectAssetId = ParcelObject, Bone = HumanBone.Chest, Position = new Vector3(0f, 0.05f, -0.24f),
        });
}
