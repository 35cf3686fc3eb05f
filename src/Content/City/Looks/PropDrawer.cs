/*
 * Turns each prop of the plan into instances for the canvas and the lights. Draw walks the plan,
 * and a switch on the kind picks scale, tint and material; Add then fetches the model and places
 * it. ModelOf builds a model on first use and keeps it in _models, so props of equal kind and form
 * share one. Lamps, lanterns, wheels and arches also put glowing parts into lights.Pools.
 * Constructing the class already registers two sign materials in lights.Signs.
 */
using System.Numerics;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.City.Planning;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks;

/// <summary>Shows all small things of the plan.</summary>
internal sealed class PropDrawer(CityPlan plan, Canvas canvas, CityLights lights)
{
    /// <summary>Every coloring of a shape is drawn apart, so there are few.</summary>
    private const int Colorings = 4;

    /// <summary>
    /// ModelOf yields forms 0 to 3 for flowers, so this needs at least Colorings entries.
    /// </summary>
    private static readonly Color[] Blooms = [Color.Hex(0xE2566A), Color.Hex(0xF0C440), Color.Hex(0x9A72D0), Color.Hex(0xEE8440)];

    /// <summary>
    /// The first colour stands here twice, at 0 and 7, so evenly spread variants choose it twice as
    /// often as another.
    /// </summary>
    private static readonly Color[] CarColors =
    [
        Color.Hex(0xF2B632), Color.Hex(0xC8452F), Color.Hex(0x2F6E9E), Color.Hex(0xE9E6DF), Color.Hex(0x3E4653), Color.Hex(0x4F8F7B),
        Color.Hex(0x9AA3AB), Color.Hex(0xF2B632), Color.Hex(0x7C3B45),
    ];

    /// <summary>
    /// Cafes and boats choose from all six as a tint, while awnings, entrances, banners and stalls
    /// are built in one of the first four, as their form stays below Colorings.
    /// </summary>
    private static readonly Color[] ClothColors =
        [Color.Hex(0x2E8C86), Color.Hex(0xD9513C), Color.Hex(0xE8A93A), Color.Hex(0x3C6EA8), Color.Hex(0xC9C2B2), Color.Hex(0x7A8F4A)];

    private readonly Street.Props _common = new();
    private readonly Dictionary<(PropKind, int), MeshLevels> _models = [];
    private readonly Material _leaves = new Material("Leaves").With("Gloss", 0f);
    private readonly MeshLevels _pond = new(ParkMeshes.Pond());
    private readonly Material _signs = Sign(SignPictures.Upright(), lights);
    private readonly Material _advertisements = Sign(SignPictures.Advertisements(), lights);
    private readonly MeshLevels _pool = new(new MeshBuilder().Floor(Vector3.Zero, 1f, 1f).Build("Pool"), 190f);
    /// <summary>
    /// Modelled in the street lamp's own space, 5.66 up and 1.3 forward, so the lamp's place fits
    /// it without an offset.
    /// </summary>
    private readonly MeshLevels _bulb = new(
        new MeshBuilder().Box(new Vector3(0f, 5.66f, 1.3f), new Vector3(0.3f, 0.12f, 0.62f)).Build("Bulb"), 400f);
    private readonly MeshLevels _billboard = new(RoofMeshes.BillboardFace(), 900f);

    public void Draw()
    {
        foreach (var prop in plan.Props)
        {
            Draw(prop);
        }
    }

    /// <summary>
    /// Static because field initialisers can't call instance methods; it also enters the material
    /// in lights.Signs, once per call.
    /// </summary>
    private static Material Sign(Picture picture, CityLights lights)
    {
        var sign = new Material(picture.Name, Surface.Matte).With("Picture", picture);
        lights.Signs.Add(sign);
        return sign;
    }

    private void Draw(in Prop prop)
    {
        var (variant, size) = (prop.Variant, prop.Size);
        switch (prop.Kind)
        {
            case PropKind.Tree or PropKind.Cherry or PropKind.Poplar or PropKind.Flowers:
                // Variant 0 gives the dull tint, 500 the middle at 0.91, 0.95, 0.95 and 1000 pure
                // white, so plants of one model differ slightly.
                Add(prop, new Vector3(size), Color.Lerp(new Color(0.82f, 0.9f, 0.9f), Color.White, variant / 1000f), _leaves);
                break;
            case PropKind.Pond:
                Add(prop, new Vector3(size, 1f, size), Color.White, canvas.Plain, castsShadow: false);
                // The model from ModelOf is just the rim; the water is a second mesh at the same
                // place and scale, with its own material.
                canvas.Set.Add(_pond, canvas.Water, PlaceOf(prop, new Vector3(size, 1f, size)), Color.White, castsShadow: false);
                break;
            case PropKind.Helipad:
                Add(prop, new Vector3(size, 1f, size), Color.White, canvas.Plain, castsShadow: false);
                break;
            case PropKind.Pavilion:
                Add(prop, new Vector3(size, 1f, size), Color.White, canvas.Plain);
                break;
            case PropKind.Spire:
                Add(prop, new Vector3(size), Color.White, canvas.Plain);
                break;
            case PropKind.Entrance or PropKind.Pool or PropKind.SolarPanels or PropKind.StairHouse:
                Add(prop, Vector3.One, Color.White, canvas.Plain);
                break;
            case PropKind.Car or PropKind.Van:
                // The remainder keeps the index in range for variants from zero up: 10 gives
                // colour 1 of nine.
                Add(prop, Vector3.One, CarColors[variant % CarColors.Length]);
                break;
            case PropKind.Awning:
                Add(prop, new Vector3(size, 1f, 1f), Color.White, canvas.Plain);
                break;
            case PropKind.Cafe or PropKind.Boat:
                Add(prop, Vector3.One, ClothColors[variant % ClothColors.Length]);
                break;
            case PropKind.Lanterns:
                // The length is already in the mesh through its form, so the scale stays one; the
                // pool below is stretched to prop.Size instead.
                Add(prop, Vector3.One, Color.White, lights.Lanterns);
                Shine(prop, new Vector3(prop.Size, 1f, 7f), 0f, new Color(1f, 0.5f, 0.25f, 0.8f));
                break;
            case PropKind.Lamp:
                Add(prop, Vector3.One, Color.White);
                // The 1.3 equals the bulb's forward offset, which centres the pool below it.
                Shine(prop, new Vector3(13f, 1f, 13f), 1.3f, Color.White);
                lights.Pools.Add(_bulb, lights.Bulbs, PlaceOf(prop, Vector3.One), Color.Hex(0xFFE9B8), castsShadow: false);
                break;
            case PropKind.Wheel or PropKind.Arch:
                Add(prop, Vector3.One, Color.White);
                // The lamps are a mesh apart from the frame so that they can take the bulb
                // material; using the same place keeps them aligned.
                var lamps = prop.Kind == PropKind.Wheel ? LandmarkMeshes.WheelLamps() : StreetMeshes.ArchLamps(size);
                lights.Pools.Add(lamps, lights.Bulbs, PlaceOf(prop, Vector3.One), Color.Hex(0xFFD98A), castsShadow: false);
                break;
            case PropKind.WallSign:
                // Both operators run left to right, so the remainder comes first: with 4 columns,
                // variant 6 gives 2 / 4 = 0.5, where its column starts.
                var column = variant % SignPictures.UprightCount / (float)SignPictures.UprightCount;
                Add(prop, Vector3.One, Color.White, _signs, new Vector4(1f / SignPictures.UprightCount, 1f, column, 0f));
                break;
            case PropKind.Mast or PropKind.LanternPost:
                Add(prop, new Vector3(1f, size, 1f), Color.White);
                break;
            case PropKind.Billboard:
                Add(prop, new Vector3(size, 1f, 1f), Color.White);
                // Adverts lie in rows, so here the second and fourth numbers select the slice; the
                // frame was added above with default parameters.
                canvas.Set.Add(
                    _billboard, _advertisements, PlaceOf(prop, new Vector3(size, 1f, 1f)), Color.White,
                    new Vector4(1f, 1f / SignPictures.AdvertisementCount, 0f,
                        variant % SignPictures.AdvertisementCount / (float)SignPictures.AdvertisementCount));
                break;
            // Kinds without a case here still need an entry in Make, which throws for those it
            // doesn't know.
            default:
                Add(prop, Vector3.One, Color.White);
                break;
        }
    }

    /// <summary>Lights the ground below a lamp, so far before its foot.</summary>
    private void Shine(in Prop prop, Vector3 size, float before, Color tint)
    {
        const float aboveGround = 0.03f;
        // Overwrites the height, so the pool lies just over zero level however high the prop
        // hangs.
        var place = PlaceOf(prop with { Position = prop.Position with { Y = aboveGround } }, size);
        // The third row is the prop's forward axis times size.Z; normalising drops that factor of
        // 13 or 7. At heading 90 a lamp's pool moves 1.3 along +X.
        place.Translation += Vector3.Normalize(new Vector3(place.M31, place.M32, place.M33)) * before;
        lights.Pools.Add(_pool, lights.Pool, place, tint, castsShadow: false);
    }

    /// <summary>
    /// Leaving out the material picks the common painted one; default parameters are all zero.
    /// </summary>
    private void Add(
        in Prop prop, Vector3 scale, Color tint, Material? material = null, Vector4 parameters = default, bool castsShadow = true) =>
        canvas.Set.Add(ModelOf(prop), material ?? _common.Painted, PlaceOf(prop, scale), tint, parameters, castsShadow);

    /// <summary>
    /// Scales in the model's own axes, then turns, then moves; another order would skew the shape
    /// or swing it round the origin.
    /// </summary>
    private static Matrix4x4 PlaceOf(in Prop prop, Vector3 scale) => Matrix4x4.CreateScale(scale)
        * Matrix4x4.CreateRotationY(prop.Heading * Maths.DegreesToRadians) * Matrix4x4.CreateTranslation(prop.Position);

    /// <summary>Things whose length matters have a shape for each length, things of several colours one for each set of them.</summary>
    private MeshLevels ModelOf(in Prop prop)
    {
        // Rounds to whole lengths: 7.6 and 8.2 share form 8, and a half goes to the even
        // neighbour, so 2.5 gives 2. One tree variant in seven is a maple: 14 gives form 1, 15
        // gives form 0.
        var form = prop.Kind switch
        {
            PropKind.Lanterns or PropKind.Railing or PropKind.Arch or PropKind.FireStairs or PropKind.Crane => (int)MathF.Round(prop.Size),
            PropKind.Awning or PropKind.Entrance or PropKind.Banners or PropKind.Flowers or PropKind.Pavilion or PropKind.Stall =>
                prop.Variant % Colorings,
            PropKind.Tree => prop.Variant % 7 == 0 ? 1 : 0,
            _ => 0,
        };
        if (!_models.TryGetValue((prop.Kind, form), out var model))
        {
            _models.Add((prop.Kind, form), model = Make(prop.Kind, form));
        }

        return model;
    }

    /// <summary>
    /// Runs once for each kind and form. Where two meshes are listed, the detailed one comes first
    /// with the smaller limit. The form is a length for some kinds and a colour index for others,
    /// so each entry must read it as the matching branch in ModelOf makes it.
    /// </summary>
    private MeshLevels Make(PropKind kind, int form) => kind switch
    {
        PropKind.Lamp => _common.StreetLamp,
        PropKind.TrafficLight => _common.TrafficLights,
        PropKind.Tree => form == 0 ? _common.StreetTree : TreeMeshes.Maple(),
        PropKind.Cherry => TreeMeshes.Cherry(),
        PropKind.Poplar => TreeMeshes.Poplar(),
        PropKind.Flowers => new MeshLevels((ParkMeshes.Flowers(Blooms[form], 48), 40f), (ParkMeshes.Flowers(Blooms[form], 0), 160f)),
        PropKind.Pond => new MeshLevels(ParkMeshes.PondRim(), 400f),
        PropKind.Banners => new MeshLevels(FrontMeshes.Banners(ClothColors[form]), 160f),
        PropKind.Entrance => new MeshLevels(FrontMeshes.Entrance(ClothColors[form]), 130f),
        PropKind.Bench => _common.ParkBench,
        PropKind.Bin => _common.LitterBin,
        PropKind.Hydrant => _common.FireHydrant,
        PropKind.Car => _common.Sedan,
        PropKind.Van => _common.DeliveryVan,
        PropKind.Awning => new MeshLevels((FrontMeshes.Awning(ClothColors[form]), 55f), (FrontMeshes.FarAwning(ClothColors[form]), 120f)),
        PropKind.Pool => new MeshLevels(RoofMeshes.Pool(), 600f),
        PropKind.SolarPanels => new MeshLevels(RoofMeshes.SolarPanels(), 300f),
        PropKind.Helipad => new MeshLevels(RoofMeshes.Helipad(), 400f),
        PropKind.Spire => new MeshLevels(RoofMeshes.Spire()),
        PropKind.Pavilion => new MeshLevels(
            (OldTownMeshes.Pavilion(OldTownMeshes.Glazes[form], isNear: true), 110f),
            (OldTownMeshes.Pavilion(OldTownMeshes.Glazes[form], isNear: false), 750f)),
        PropKind.WaterTank => _common.RoofTank,
        PropKind.Fan => _common.RoofFan,
        PropKind.Kiosk => new MeshLevels(StreetMeshes.Kiosk(), 150f),
        PropKind.Planter => new MeshLevels((StreetMeshes.Planter(6, 10), 30f), (StreetMeshes.Planter(3, 6), 130f)),
        PropKind.Cafe => new MeshLevels(StreetMeshes.Cafe(), 130f),
        PropKind.Fountain => new MeshLevels(StreetMeshes.Fountain(), 400f),
        PropKind.Statue => new MeshLevels(StreetMeshes.Statue(), 400f),
        PropKind.Railing => new MeshLevels(StreetMeshes.Railing(form), 250f),
        PropKind.Wheel => new MeshLevels(LandmarkMeshes.Wheel(), 1500f),
        PropKind.ClockTower => new MeshLevels(LandmarkMeshes.ClockTower(), 1200f),
        PropKind.Lighthouse => new MeshLevels(LandmarkMeshes.Lighthouse(), 1500f),
        PropKind.Arch => new MeshLevels(StreetMeshes.Arch(form), 900f),
        PropKind.Boat => new MeshLevels(StreetMeshes.Boat(), 400f),
        PropKind.Lanterns => new MeshLevels((OldTownMeshes.Lanterns(form, 8), 50f), (OldTownMeshes.Lanterns(form, 4), 170f)),
        PropKind.WallSign => new MeshLevels(OldTownMeshes.WallSign(), 250f),
        PropKind.Stall => new MeshLevels(OldTownMeshes.Stall(ClothColors[form]), 140f),
        PropKind.LanternPost => new MeshLevels(OldTownMeshes.LanternPost(), 120f),
        PropKind.Gate => new MeshLevels(OldTownMeshes.Gate(), 700f),
        PropKind.FireStairs => new MeshLevels(OldTownMeshes.FireStairs(form), 160f),
        PropKind.StairHouse => new MeshLevels(RoofMeshes.StairHouse(), 500f),
        PropKind.Skylight => new MeshLevels(RoofMeshes.Skylight(), 250f),
        PropKind.Mast => new MeshLevels(RoofMeshes.Mast()),
        PropKind.Billboard => new MeshLevels(RoofMeshes.BillboardFrame(), 500f),
        PropKind.RoofGarden => new MeshLevels(RoofMeshes.Garden(), 300f),
        PropKind.Crane => new MeshLevels(RoofMeshes.Crane(form)),
        _ => throw new ArgumentException($"Nobody knows what a {kind} looks like."),
    };
}
