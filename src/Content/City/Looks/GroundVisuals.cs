using System.Numerics;
using Skyline.Content.City.Looks.Grounds;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks;

/// <summary>Builds the visuals of streets, pavements, lawns, shores and water.</summary>
internal sealed class GroundVisuals(CityPlan plan, CityBatch canvas)
{
    private readonly Material _asphalt = Ground(GroundTextures.Asphalt());
    private readonly Material _slabs = Ground(GroundTextures.Slabs("Slabs", 5, Color.Hex(0xBFB6AC), Color.Hex(0x9A9088), 0.08f));
    private readonly Material _plaza = Ground(GroundTextures.Plaza());
    private readonly Material _flagstones = Ground(GroundTextures.Slabs("Flagstones", 9, Color.Hex(0x9CA69E), Color.Hex(0x66746A), 0.18f));
    private readonly Material _bricks = Ground(GroundTextures.Weave("Bricks", Color.Hex(0xC48E6E), Color.Hex(0x94684F)));
    private readonly Material _grass = Ground(GroundTextures.Grass());
    private readonly Material _shore = Ground(GroundTextures.Revetment());
    private readonly MeshLods _underside = new(MeshBuilder.UnitBox());
    private readonly MeshLods _kerb = new(CityShapes.Kerb(), 60f);
    private readonly Dictionary<StreetProfile, (Material Middle, Material End)> _streets = [];

    public void Build()
    {
        foreach (var street in plan.Streets)
        {
            AddStreet(street);
            AddKerbs(street);
        }

        foreach (var crossing in plan.Crossings)
        {
            canvas.AddGround(crossing.Area, 0f, _asphalt, 4f);
        }

        foreach (var block in plan.Blocks)
        {
            AddBlock(block);
        }

        foreach (var land in plan.Land)
        {
            canvas.AddGround(land, -0.4f, canvas.Plain, 1f, Color.Hex(0x4C4A4C));
            AddShore(new Vector2(land.MaxX, land.Center.Y), 90f, land.Depth);
            AddShore(new Vector2(land.MinX, land.Center.Y), -90f, land.Depth);
            AddShore(new Vector2(land.Center.X, land.MaxZ), 0f, land.Width);
            AddShore(new Vector2(land.Center.X, land.MinZ), 180f, land.Width);
        }

        foreach (var bastion in plan.Bastions)
        {
            AddBastion(bastion);
        }

        foreach (var street in plan.Streets.Where(static s => s.IsBridge))
        {
            AddDeck(plan.Bridges.First(b => b.Overlaps(street.Roadway)), street.Roadway);
        }

        AddWater();
    }

    private static Material Ground(Texture texture) => new Material(texture.Name, ShaderKind.Matte).WithTexture(texture);

    private void AddStreet(StreetSection street)
    {
        if (!_streets.TryGetValue(street.Profile, out var materials))
        {
            materials = (Ground(GroundTextures.Street(street.Profile)), Ground(GroundTextures.StreetEnd(street.Profile)));
            _streets.Add(street.Profile, materials);
        }

        var middle = street.Roadway.At(0f);
        var half = (street.Length - GroundTextures.CrossWalk) * 0.5f;
        var angle = street.IsAlongX ? 90f : 0f;
        Lay(materials.Middle, 0f, street.Length - GroundTextures.CrossWalk * 2f, angle, GroundTextures.StreetPeriod);
        Lay(materials.End, half, GroundTextures.CrossWalk, angle, GroundTextures.CrossWalk);
        Lay(materials.End, -half, GroundTextures.CrossWalk, angle + 180f, GroundTextures.CrossWalk);

        void Lay(Material material, float along, float length, float degrees, float period)
        {
            var transform = Matrix4x4.CreateScale(street.Profile.RoadWidth, 1f, length)
                * Matrix4x4.CreateRotationY(degrees * Maths.DegreesToRadians);
            transform.Translation = middle + new Vector3(street.Direction.X, 0f, street.Direction.Y) * along;
            canvas.Instances.Add(canvas.Floor, material, transform, Color.White, new Vector4(1f, length / period, 0f, 0f),
                castsShadow: false);
        }
    }

    private void AddBlock(Block block)
    {
        var pavement = block.District == District.Business ? _slabs : _bricks;
        if (block.Use is BlockUse.Buildings or BlockUse.Promenade)
        {
            canvas.AddGround(block.Area, 0f, pavement, GroundTextures.SlabPeriod);
            return;
        }

        var (outer, inner) = (block.Area, block.Inner);
        canvas.AddGround(outer with { MaxZ = inner.MinZ }, 0f, pavement, GroundTextures.SlabPeriod);
        canvas.AddGround(outer with { MinZ = inner.MaxZ }, 0f, pavement, GroundTextures.SlabPeriod);
        canvas.AddGround(inner with { MinX = outer.MinX, MaxX = inner.MinX }, 0f, pavement, GroundTextures.SlabPeriod);
        canvas.AddGround(inner with { MinX = inner.MaxX, MaxX = outer.MaxX }, 0f, pavement, GroundTextures.SlabPeriod);
        if (block.Use != BlockUse.Park)
        {
            canvas.AddGround(inner, 0f, block.District == District.Business ? _plaza : _flagstones, GroundTextures.PlazaPeriod);
            return;
        }

        foreach (var lot in block.Lots)
        {
            var (ground, period) = lot.Use == LotUse.Garden ? (_grass, GroundTextures.LawnPeriod) : (_slabs, GroundTextures.SlabPeriod);
            canvas.AddGround(lot.Area, 0f, ground, period);
        }
    }

    /// <summary>Kerbs have no colliders, so they are kept too low for clipping to show. They stop at crosswalks.</summary>
    private void AddKerbs(StreetSection street)
    {
        const float width = 0.3f;
        var road = street.Roadway;
        var (first, second) = street.IsAlongX
            ? (road with { MaxZ = road.MinZ + width }, road with { MinZ = road.MaxZ - width })
            : (road with { MaxX = road.MinX + width }, road with { MinX = road.MaxX - width });
        var length = street.Length - GroundTextures.CrossWalk * 1.5f;
        foreach (var side in (ReadOnlySpan<Area>)[first, second])
        {
            var kerb = street.IsAlongX ? Area.Around(side.Center, length, width) : Area.Around(side.Center, width, length);
            canvas.AddBox(_kerb, canvas.Plain, kerb, 0f, 0.1f, GroundTextures.Kerb, castsShadow: false);
        }
    }

    private void AddShore(Vector2 edge, float heading, float length)
    {
        var slope = new Vector2(CityPlan.ShoreWidth, -CityPlan.SeabedHeight);
        var placement = Matrix4x4.CreateTranslation(0f, 0f, slope.Length() * 0.5f)
            * Matrix4x4.CreateRotationX(MathF.Atan2(slope.Y, slope.X)) * Matrix4x4.CreateRotationY(heading * Maths.DegreesToRadians)
            * Matrix4x4.CreateTranslation(edge.X, 0f, edge.Y);
        canvas.AddFloor(new Vector2(length, slope.Length()), placement, _shore, new Vector2(length / 8f, -1f), Color.White);
    }

    private void AddDeck(Area deck, Area roadway)
    {
        canvas.AddGround(deck with { MaxZ = roadway.MinZ }, 0f, _slabs, GroundTextures.SlabPeriod);
        canvas.AddGround(deck with { MinZ = roadway.MaxZ }, 0f, _slabs, GroundTextures.SlabPeriod);
        canvas.AddBox(canvas.Walls, canvas.Plain, deck, -CityPlan.BridgeThickness, 0f, Color.Hex(0xB04A36));
        canvas.AddBox(_underside, canvas.Plain, deck.Shrunk(0.1f), -CityPlan.BridgeThickness, -0.5f, Color.Hex(0x7A4A40));
    }

    /// <summary>A pier at a corner of the land; what lies on the land is paved already.</summary>
    private void AddBastion(Area pier)
    {
        canvas.AddBox(canvas.Walls, canvas.Plain, pier, CityPlan.SeabedHeight, 0f, Color.Hex(0xBBA88A));
        var land = plan.Land.First(l => l.Overlaps(pier));
        var isWest = pier.MinX < land.MinX;
        canvas.AddGround(isWest ? pier with { MaxX = land.MinX } : pier with { MinX = land.MaxX }, 0f, _slabs, GroundTextures.SlabPeriod);
        var rest = isWest ? pier with { MinX = land.MinX } : pier with { MaxX = land.MaxX };
        rest = pier.MinZ < land.MinZ ? rest with { MaxZ = land.MinZ } : rest with { MinZ = land.MaxZ };
        canvas.AddGround(rest, 0f, _slabs, GroundTextures.SlabPeriod);
    }

    /// <summary>In pieces that can be culled.</summary>
    private void AddWater()
    {
        const float piece = 250f;
        for (var x = -3000f; x < 3000f; x += piece)
        {
            for (var z = -3000f; z < 3000f; z += piece)
            {
                var transform = Matrix4x4.CreateScale(piece, 1f, piece)
                    * Matrix4x4.CreateTranslation(x + piece * 0.5f, CityPlan.WaterHeight, z + piece * 0.5f);
                canvas.Instances.Add(canvas.Floor, canvas.Water, transform, Color.White, castsShadow: false);
            }
        }
    }
}
