using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks.Props;

/// <summary>Creates and caches the LOD meshes of each prop kind.</summary>
internal sealed class PropModels
{
    /// <summary>Each colour variant costs a draw call, so there are few.</summary>
    private const int ColorVariants = 4;

    public static readonly Color[] ClothColors =
        [Color.Hex(0x2E8C86), Color.Hex(0xD9513C), Color.Hex(0xE8A93A), Color.Hex(0x3C6EA8), Color.Hex(0xC9C2B2), Color.Hex(0x7A8F4A)];

    private static readonly Color[] Blooms = [Color.Hex(0xE2566A), Color.Hex(0xF0C440), Color.Hex(0x9A72D0), Color.Hex(0xEE8440)];

    private readonly Dictionary<(PropKind, int), MeshLods> _models = [];
    private readonly StreetProps _common = new();

    /// <summary>The default prop material.</summary>
    public Material Painted => _common.Painted;

    /// <summary>Variable-length props get a mesh per length, multi-coloured ones a mesh per colour variant.</summary>
    public MeshLods Of(in Prop prop)
    {
        var form = prop.Kind switch
        {
            PropKind.Lanterns or PropKind.Railing or PropKind.Arch or PropKind.FireStairs or PropKind.Crane => (int)MathF.Round(prop.Size),
            PropKind.Awning or PropKind.Entrance or PropKind.Banners or PropKind.Flowers or PropKind.Pavilion or PropKind.Stall =>
                prop.Variant % ColorVariants,
            PropKind.Tree => prop.Variant % 7 == 0 ? 1 : 0,
            _ => 0,
        };
        if (!_models.TryGetValue((prop.Kind, form), out var model))
        {
            _models.Add((prop.Kind, form), model = Create(prop.Kind, form));
        }

        return model;
    }

    private MeshLods Create(PropKind kind, int form) => kind switch
    {
        PropKind.Lamp => _common.StreetLamp,
        PropKind.TrafficLight => _common.TrafficLights,
        PropKind.Tree => form == 0 ? _common.StreetTree : TreeMeshes.Maple(),
        PropKind.Cherry => TreeMeshes.Cherry(),
        PropKind.Poplar => TreeMeshes.Poplar(),
        PropKind.Flowers => new MeshLods((ParkMeshes.Flowers(Blooms[form], 48), 40f), (ParkMeshes.Flowers(Blooms[form], 0), 160f)),
        PropKind.Pond => new MeshLods(ParkMeshes.PondRim(), 400f),
        PropKind.Banners => new MeshLods(FrontMeshes.Banners(ClothColors[form]), 160f),
        PropKind.Entrance => new MeshLods(FrontMeshes.Entrance(ClothColors[form]), 130f),
        PropKind.Bench => _common.ParkBench,
        PropKind.Bin => _common.LitterBin,
        PropKind.Hydrant => _common.FireHydrant,
        PropKind.Car => _common.Sedan,
        PropKind.Van => _common.DeliveryVan,
        PropKind.Awning => new MeshLods((FrontMeshes.Awning(ClothColors[form]), 55f), (FrontMeshes.FarAwning(ClothColors[form]), 120f)),
        PropKind.Pool => new MeshLods(RoofMeshes.Pool(), 600f),
        PropKind.SolarPanels => new MeshLods(RoofMeshes.SolarPanels(), 300f),
        PropKind.Helipad => new MeshLods(RoofMeshes.Helipad(), 400f),
        PropKind.RoofMarkings => new MeshLods(RoofMeshes.Markings(), 250f),
        PropKind.Parapet => new MeshLods(RoofMeshes.Parapet(), 600f),
        PropKind.Duct => new MeshLods(RoofMeshes.Duct(), 300f),
        PropKind.Spire => new MeshLods(RoofMeshes.Spire()),
        PropKind.Pavilion => new MeshLods(
            (OldTownMeshes.Pavilion(OldTownMeshes.Glazes[form], isNear: true), 110f),
            (OldTownMeshes.Pavilion(OldTownMeshes.Glazes[form], isNear: false), 750f)),
        PropKind.WaterTank => _common.RoofTank,
        PropKind.Fan => _common.RoofFan,
        PropKind.Kiosk => new MeshLods(StreetMeshes.Kiosk(), 150f),
        PropKind.Planter => new MeshLods((StreetMeshes.Planter(6, 10), 30f), (StreetMeshes.Planter(3, 6), 130f)),
        PropKind.Cafe => new MeshLods(StreetMeshes.Cafe(), 130f),
        PropKind.Fountain => new MeshLods(StreetMeshes.Fountain(), 400f),
        PropKind.Statue => new MeshLods(StreetMeshes.Statue(), 400f),
        PropKind.Railing => new MeshLods(StreetMeshes.Railing(form), 250f),
        PropKind.Wheel => new MeshLods(LandmarkMeshes.Wheel(), 1500f),
        PropKind.ClockTower => new MeshLods(LandmarkMeshes.ClockTower(), 1200f),
        PropKind.Lighthouse => new MeshLods(LandmarkMeshes.Lighthouse(), 1500f),
        PropKind.Arch => new MeshLods(StreetMeshes.Arch(form), 900f),
        PropKind.Boat => new MeshLods(StreetMeshes.Boat(), 400f),
        PropKind.Lanterns => new MeshLods((OldTownMeshes.Lanterns(form, 8), 50f), (OldTownMeshes.Lanterns(form, 4), 170f)),
        PropKind.WallSign => new MeshLods(OldTownMeshes.WallSign(), 250f),
        PropKind.Stall => new MeshLods(OldTownMeshes.Stall(ClothColors[form]), 140f),
        PropKind.LanternPost => new MeshLods(OldTownMeshes.LanternPost(), 120f),
        PropKind.LanternMast => new MeshLods((OldTownMeshes.LanternMast(8), 70f), (OldTownMeshes.LanternMast(4), 260f)),
        PropKind.Gate => new MeshLods(OldTownMeshes.Gate(), 700f),
        PropKind.FireStairs => new MeshLods(OldTownMeshes.FireStairs(form), 160f),
        PropKind.StairHouse => new MeshLods(RoofMeshes.StairHouse(), 500f),
        PropKind.Skylight => new MeshLods(RoofMeshes.Skylight(), 250f),
        PropKind.Mast => new MeshLods(RoofMeshes.Mast()),
        PropKind.Billboard => new MeshLods(RoofMeshes.BillboardFrame(), 500f),
        PropKind.RoofGarden => new MeshLods(RoofMeshes.Garden(), 300f),
        PropKind.Crane => new MeshLods(RoofMeshes.Crane(form)),
        _ => throw new ArgumentException($"Nobody knows what a {kind} looks like."),
    };
}
