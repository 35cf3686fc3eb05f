using System.Numerics;
using Skyline.Combat.Equipment;
using Skyline.Content.Missions.Props;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Missions.Phases.Travel;

namespace Skyline.Content.Missions.Deliveries;

/// <summary>Something that heroes pick up at a ring and carry on their backs.</summary>
/// <param name="Name">Names its equipment and its templates.</param>
/// <param name="CreateMesh">Centred on the origin.</param>
/// <param name="Depth">Metres from the chest to its centre.</param>
public sealed record Cargo(string Name, Func<Mesh> CreateMesh, float Depth)
{
    public static readonly Cargo Parcel = new(nameof(Parcel), ErrandMeshes.Parcel, Depth: 0.24f);
    public static readonly Cargo Soup = new(nameof(Soup), ErrandMeshes.SoupPot, Depth: 0.32f);
    public static readonly Cargo CoolBox = new(nameof(CoolBox), ErrandMeshes.CoolBox, Depth: 0.3f);
    public static readonly Cargo Wool = new(nameof(Wool), ErrandMeshes.Wool, Depth: 0.36f);
    public static readonly Cargo Cat = new(nameof(Cat), ErrandMeshes.Cat, Depth: 0.27f);

    /// <summary>The colours of the <see cref="Wrappers"/>.</summary>
    public static readonly IReadOnlyList<Color> Papers =
        [Color.Hex(0xFFC531), Color.Hex(0xE8443A), Color.Hex(0x63C8FF), Color.Hex(0x7CC24A)];

    /// <summary>Parcels inside one another, from the outermost on. A hero who carries them all shows only the outermost.</summary>
    public static readonly IReadOnlyList<Cargo> Wrappers =
        [Wrapper("Outer", 0, 2.1f), Wrapper("Second", 1, 1.75f), Wrapper("Third", 2, 1.45f), Wrapper("Inner", 3, 1.15f)];

    public static IReadOnlyList<Cargo> All => [Parcel, Soup, CoolBox, Wool, Cat, .. Wrappers];

    public EquipmentId Id => new(Name);

    public GameObjectAssetId ObjectId => new($"Equipment.{Name}");

    /// <summary>A ring in which it floats.</summary>
    public GameObjectTransformConfig PickUp => new(new GameObjectAssetId($"Marker.{Name}"));

    /// <summary>It rides behind the hero's own gear.</summary>
    public EquipmentItemConfig CreateEquipment(UnitId hero) => new()
    {
        Id = Id, UnitId = hero, ObjectAssetId = ObjectId, Bone = HumanBone.Chest, Position = new Vector3(0f, 0.05f, -Depth),
        Rotation = new Vector3(0f, 180f, 0f),
    };

    private static Cargo Wrapper(string name, int paper, float size) => new(
        $"{name}Wrapper", () => ErrandMeshes.Wrapper(Papers[paper], new Vector3(0.32f, 0.34f, 0.2f) * size), Depth: 0.14f + 0.1f * size);
}
