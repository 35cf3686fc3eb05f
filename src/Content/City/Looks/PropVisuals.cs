/*
 * Fills the city batch with instances for the plan's props, leaving out people. Build takes the
 * model from PropModels and asks ScaleOf, TintOf and MaterialOf for the rest, each a lookup by
 * kind with a fallback. A second switch then adds extras that fit the same prop: water, billboard
 * faces, bulbs and pools of light. Glowing parts go to lights.LightPools instead of the batch, and
 * construction registers two sign materials in lights.Signs.
 */
using System.Numerics;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks;

/// <summary>Builds the visuals of all props in the plan.</summary>
internal sealed class PropVisuals(CityPlan plan, CityBatch canvas, CityLights lights)
{
    private const string Opening = "Opening";

    /// <summary>What is left of a board above a hero would still fill a third of the picture.</summary>
    private const float BillboardOpening = 5f;

    private static readonly Color[] CarColors =
    [
        Color.Hex(0xF2B632), Color.Hex(0xC8452F), Color.Hex(0x2F6E9E), Color.Hex(0xE9E6DF), Color.Hex(0x3E4653), Color.Hex(0x4F8F7B),
        Color.Hex(0x9AA3AB), Color.Hex(0xF2B632), Color.Hex(0x7C3B45),
    ];

    private readonly PropModels _models = new();
    private readonly Material _leaves = new Material("Leaves").With("Gloss", 0f);
    private readonly Material _crowns = new Material("Crowns", ShaderKind.Foliage).With("Gloss", 0f);
    private readonly MeshLods _pond = new(ParkMeshes.Pond());
    private readonly Material _signs = Sign(SignTextures.Upright(), lights);
    private readonly Material _billboards = new Material("Billboards").With("Gloss", 0.12f).With(Opening, BillboardOpening);
    /// <summary>
    /// Carries the same opening as the frame's material in _billboards, so that face and frame
    /// agree.
    /// </summary>
    private readonly Material _advertisements = Sign(SignTextures.Advertisements(), lights).With(Opening, BillboardOpening);
    private readonly MeshLods _pool = new(new MeshBuilder().Floor(Vector3.Zero, 1f, 1f).Build("Pool"), 190f);
    private readonly MeshLods _bulb = new(
        new MeshBuilder().Box(new Vector3(0f, 5.66f, 1.3f), new Vector3(0.3f, 0.12f, 0.62f)).Build("Bulb"), 400f);
    private readonly MeshLods _billboard = new(RoofMeshes.BillboardFace(), 900f);

    public void Build()
    {
        // People are dropped before a model is looked up, so the lookups below have no case for
        // them.
        foreach (var prop in plan.Props.Where(static prop => prop.Kind != PropKind.Person))
        {
            Build(prop);
        }
    }

    /// <summary>
    /// Called from field initialisers, so the signs are registered at construction, before Build
    /// runs.
    /// </summary>
    private static Material Sign(Texture texture, CityLights lights)
    {
        var sign = new Material(texture.Name, ShaderKind.Relief).WithTexture(texture);
        lights.Signs.Add(sign);
        return sign;
    }

    /// <summary>
    /// Plants and spires grow evenly, ponds, helipads and pavilions only across the ground,
    /// awnings, billboards and parapets along X, poles along Y. Pond water and billboard faces
    /// reuse the resulting transform, so a change here reshapes them too.
    /// </summary>
    private static Vector3 ScaleOf(in Prop prop) => prop.Kind switch
    {
        PropKind.Tree or PropKind.Cherry or PropKind.Poplar or PropKind.Flowers or PropKind.Spire => new Vector3(prop.Size),
        PropKind.Pond or PropKind.Helipad or PropKind.Pavilion => new Vector3(prop.Size, 1f, prop.Size),
        PropKind.Awning or PropKind.Billboard or PropKind.Parapet => new Vector3(prop.Size, 1f, 1f),
        PropKind.Mast or PropKind.LanternPost => new Vector3(1f, prop.Size, 1f),
        _ => Vector3.One,
    };

    /// <summary>
    /// Variants must not be negative where they index a palette: 10 gives car colour 1 of nine. For
    /// trees, variant 500 lies halfway to white.
    /// </summary>
    private static Color TintOf(in Prop prop) => prop.Kind switch
    {
        PropKind.Tree or PropKind.Cherry or PropKind.Poplar =>
            Color.Lerp(new Color(0.84f, 0.88f, 0.86f), Color.White, prop.Variant / 1000f),
        PropKind.Car or PropKind.Van => CarColors[prop.Variant % CarColors.Length],
        PropKind.Cafe or PropKind.Boat => PropModels.ClothColors[prop.Variant % PropModels.ClothColors.Length],
        _ => Color.White,
    };

    /// <summary>Flat-faced props get by with the cheapest shader.</summary>
    private Material MaterialOf(PropKind kind) => kind switch
    {
        PropKind.Tree or PropKind.Cherry or PropKind.Poplar => _crowns,
        PropKind.Flowers => _leaves,
        PropKind.Pond or PropKind.Helipad or PropKind.Spire or PropKind.Pool or PropKind.SolarPanels or PropKind.RoofMarkings =>
            canvas.Plain,
        PropKind.StairHouse or PropKind.Skylight or PropKind.Duct => canvas.RoofProps,
        PropKind.Awning or PropKind.Entrance or PropKind.FireStairs => canvas.Reliefs,
        PropKind.Lanterns or PropKind.LanternMast => lights.Lanterns,
        PropKind.WallSign => _signs,
        PropKind.Billboard => _billboards,
        _ => _models.Painted,
    };

    private void Build(in Prop prop)
    {
        const float sign = 1f / SignTextures.UprightCount;
        const float advertisement = 1f / SignTextures.AdvertisementCount;
        var transform = TransformOf(prop, ScaleOf(prop));
        // The remainder by 1 wraps the column: with 4 columns, variant 6 gives 1.5 and then 0.5.
        // Other kinds pass zeros.
        var part = prop.Kind == PropKind.WallSign ? new Vector4(sign, 1f, prop.Variant * sign % 1f, 0f) : default;
        // Must come before the switch, whose billboard case overwrites part; this way the frame
        // doesn't get the advert's slice.
        canvas.Instances.Add(_models.Of(prop), MaterialOf(prop.Kind), transform, TintOf(prop), part,
            castsShadow: prop.Kind is not (PropKind.Pond or PropKind.Helipad or PropKind.RoofMarkings));
        switch (prop.Kind)
        {
            case PropKind.Pond:
                canvas.Instances.Add(_pond, canvas.Water, transform, Color.White, castsShadow: false);
                break;
            case PropKind.Billboard:
                // Adverts are stacked in rows, so the slice is in the second and fourth numbers
                // here.
                part = new Vector4(1f, advertisement, 0f, prop.Variant * advertisement % 1f);
                canvas.Instances.Add(_billboard, _advertisements, transform, Color.White, part);
                break;
            case PropKind.Lanterns:
                AddLightPool(prop, new Vector3(prop.Size, 1f, 7f), 0f, new Color(1f, 0.5f, 0.25f, 0.8f));
                break;
            case PropKind.Lamp:
                AddLightPool(prop, new Vector3(13f, 1f, 13f), 1.3f, Color.White);
                // Lamps keep a scale of one, so the bulb's built-in offset of 5.66 up and 1.3
                // forward fits the post; the pool above is shifted by the same 1.3.
                lights.LightPools.Add(_bulb, lights.Bulbs, transform, Color.Hex(0xFFE9B8), castsShadow: false);
                break;
            case PropKind.Wheel or PropKind.Arch:
                var lamps = prop.Kind == PropKind.Wheel ? LandmarkMeshes.WheelLamps() : StreetMeshes.ArchLamps(prop.Size);
                lights.LightPools.Add(lamps, lights.Bulbs, transform, Color.Hex(0xFFD98A), castsShadow: false);
                break;
        }
    }

    /// <summary>Adds a light pool on the ground, offset forward from the lamp's base.</summary>
    private void AddLightPool(in Prop prop, Vector3 size, float before, Color tint)
    {
        const float aboveGround = 0.03f;
        // Works on a copy at height 0.03, so a raised prop still lights the ground.
        var transform = TransformOf(prop with { Position = prop.Position with { Y = aboveGround } }, size);
        // Row three is the forward axis times size.Z, so it is normalised before the shift;
        // otherwise a lamp's 1.3 would become 16.9.
        transform.Translation += Vector3.Normalize(new Vector3(transform.M31, transform.M32, transform.M33)) * before;
        lights.LightPools.Add(_pool, lights.LightPoolMaterial, transform, tint, castsShadow: false);
    }

    private static Matrix4x4 TransformOf(in Prop prop, Vector3 scale) => Matrix4x4.CreateScale(scale)
        * Matrix4x4.CreateRotationY(prop.Heading * Maths.DegreesToRadians) * Matrix4x4.CreateTranslation(prop.Position);
}
