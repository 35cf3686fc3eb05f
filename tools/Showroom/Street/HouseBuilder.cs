/*
 * Turns a foot point, a size and a height into scaled, unrotated instances of shared meshes. A
 * tower is a house with two narrower blocks above it, and a house is a shop storey carrying a
 * block, with parapet and roof gear on top. No state changes between calls and the variation comes
 * from the seed, so equal arguments give an equal building.
 */
using System.Numerics;
using Skyline.Content.City.Looks.Props;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Showroom.Street;

/// <summary>Puts houses together from walls, ledges and roofs, all as instances of shared meshes.</summary>
public sealed class HouseBuilder(InstanceSet set, FacadeMaterials facades, StreetProps props, StreetMaterials ground)
{
    private static readonly Color RoofColor = Color.Hex(0x8C8A8E);

    /// <summary>A plain block of walls with a cornice and a flat roof, on the ground or on a block that is no narrower.</summary>
    public void Block(Vector3 foot, Vector2 size, float height, FacadeMaterial facade, Color tint, int seed)
    {
        AddInstance(props.Walls, facade.Material, foot + Maths.Up * (height * 0.5f), new Vector3(size.X, height, size.Y), tint,
            facade.Parameters(seed));
        var half = new Vector3(size.X, 0f, size.Y) * 0.5f;
        // The box starts at ground level, not at the foot, so in a house it covers the shop storey
        // too. This is why a block needs one at least as wide below it: otherwise the occluder
        // would fill open air and could hide things that should be seen.
        set.AddOccluder(new Bounds(foot.Flat() - half, foot + half + Maths.Up * height));
        Ledge(foot + Maths.Up * height, size, 0.45f, 0.7f, tint * 0.86f);
        // The cornice is 0.7 thick and centred on the wall top, so it ends 0.35 above it; the roof
        // at 0.36 just clears it.
        AddInstance(props.Floor, ground.Plain, foot + Maths.Up * (height + 0.36f), new Vector3(size.X + 0.7f, 1f, size.Y + 0.7f), RoofColor);
    }

    /// <summary>A house with shops on its ground floor, parapet and what stands on a roof.</summary>
    public void House(Vector3 foot, Vector2 size, float height, FacadeMaterial facade, Color tint, int seed)
    {
        var shops = facades.Shops;
        AddInstance(props.Walls, shops.Material, foot + Maths.Up * (shops.Storey * 0.5f), new Vector3(size.X, shops.Storey, size.Y), tint,
            shops.Parameters(seed));
        Ledge(foot + Maths.Up * shops.Storey, size, 0.3f, 0.55f, Color.Lerp(tint, Color.White, 0.35f));
        // The height is counted from the pavement, so it must exceed one shop storey for this
        // block to have walls.
        Block(foot + Maths.Up * shops.Storey, size, height - shops.Storey, facade, tint, seed);
        Parapet(foot + Maths.Up * height, size, tint * 0.92f);
        Roof(foot + Maths.Up * (height + 0.36f), size, seed);
    }

    /// <summary>A tower that steps back twice on its way up.</summary>
    public void Tower(Vector3 foot, Vector2 size, float height, FacadeMaterial facade, Color tint, int seed)
    {
        House(foot, size, height * 0.52f, facade, tint, seed);
        // The parts meet at 0.52 and 0.84 of the height and end at 1.00; the mast, 0.12 long and
        // centred at 1.06, reaches 1.12.
        Block(foot + Maths.Up * height * 0.52f, size * 0.78f, height * 0.32f, facade, tint, seed + 5);
        Block(foot + Maths.Up * height * 0.84f, size * 0.5f, height * 0.16f, facade, tint, seed + 9);
        AddInstance(props.Box, ground.Plain, foot + Maths.Up * (height * 1.06f), new Vector3(0.4f, height * 0.12f, 0.4f), Color.Hex(0x6D7480));
    }

    private void Ledge(Vector3 place, Vector2 size, float overhang, float thickness, Color color) => AddInstance(
        props.Box, ground.Plain, place, new Vector3(size.X + overhang * 2f, thickness, size.Y + overhang * 2f), color);

    private void Parapet(Vector3 place, Vector2 size, Color color)
    {
        for (var side = 0; side < 4; side++)
        {
            // Sides 0 and 1 are the +z and -z edges, 2 and 3 the +x and -x edges.
            var isLong = side < 2;
            var way = side % 2 == 0 ? 1f : -1f;
            var offset = isLong ? new Vector3(0f, 0.8f, way * (size.Y * 0.5f - 0.1f)) : new Vector3(way * (size.X * 0.5f - 0.1f), 0.8f, 0f);
            AddInstance(props.Box, ground.Plain, place + offset, isLong ? new Vector3(size.X, 1f, 0.3f) : new Vector3(0.3f, 1f, size.Y), color);
        }
    }

    private void Roof(Vector3 place, Vector2 size, int seed)
    {
        if (seed % 3 == 0)
        {
            AddInstance(props.RoofTank, props.Painted, place + new Vector3(size.X * 0.18f, 0f, size.Y * 0.16f), Vector3.One, Color.White);
        }

        for (var i = 0; i < 2 + seed % 2; i++)
        {
            // Remainders scatter the fans repeatably: seed 8 gives (0.1, -0.1), then (0.4, -0.4).
            // Seeds must not be negative, or spots can leave the range -0.5 to 0.4.
            var spot = new Vector3((seed * 7 + i * 13) % 10 / 10f - 0.5f, 0f, (seed * 3 + i * 17) % 10 / 10f - 0.5f);
            AddInstance(props.RoofFan, props.Painted, place + spot * new Vector3(size.X * 0.6f, 0f, size.Y * 0.6f), Vector3.One, Color.White);
        }
    }

    /// <summary>
    /// Scaling has to come before the translation, which would otherwise be stretched too.
    /// </summary>
    private void AddInstance(MeshLods levels, Material material, Vector3 center, Vector3 size, Color tint, Vector4 parameters = default) =>
        set.Add(levels, material, Matrix4x4.CreateScale(size) * Matrix4x4.CreateTranslation(center), tint, parameters);
}
