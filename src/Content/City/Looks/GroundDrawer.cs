using System.Numerics;
using Skyline.Content.City.Looks.Grounds;
using Skyline.Content.City.Planning;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks;

/// <summary>Builds the visuals of streets, pavements, lawns, shores and water.</summary>
internal sealed class GroundDrawer(CityPlan plan, Canvas canvas)
{
    private readonly Material _asphalt = Ground(GroundPictures.Asphalt());
    private readonly Material _slabs = Ground(GroundPictures.Slabs("Slabs", 5, Color.Hex(0xBFB6AC), Color.Hex(0x9A9088), 0.08f));
    private readonly Material _plaza = Ground(GroundPictures.Plaza());
    private readonly Material _flagstones = Ground(GroundPictures.Slabs("Flagstones", 9, Color.Hex(0x9CA69E), Color.Hex(0x66746A), 0.18f));
    private readonly Material _bricks = Ground(GroundPictures.Weave("Bricks", Color.Hex(0xC48E6E), Color.Hex(0x94684F)));
    private readonly Material _grass = Ground(GroundPictures.Grass());
    private readonly Material _shore = Ground(GroundPictures.Revetment());
    private readonly MeshLevels _underside = new(MeshBuilder.UnitBox());
    private readonly MeshLevels _kerb = new(Shapes.Kerb(), 60f);
    private readonly Dictionary<StreetProfile, (Material Middle, Material End)> _streets = [];

    public void Draw()
    {
        foreach (var street in plan.Streets)
        {
            DrawStreet(street);
            DrawKerbs(street);
        }

        foreach (var crossing in plan.Crossings)
        {
            canvas.Lay(crossing.Area, 0f, _asphalt, 4f);
        }

        foreach (var block in plan.Blocks)
        {
            DrawBlock(block);
        }

        foreach (var land in plan.Land)
        {
            canvas.Lay(land, -0.4f, canvas.Plain, 1f, Color.Hex(0x4C4A4C));
            DrawShore(new Vector2(land.MaxX, land.Center.Y), 90f, land.Depth);
            DrawShore(new Vector2(land.MinX, land.Center.Y), -90f, land.Depth);
            DrawShore(new Vector2(land.Center.X, land.MaxZ), 0f, land.Width);
            DrawShore(new Vector2(land.Center.X, land.MinZ), 180f, land.Width);
        }

        foreach (var bastion in plan.Bastions)
        {
            DrawBastion(bastion);
        }

        foreach (var street in plan.Streets.Where(static s => s.IsBridge))
        {
            DrawDeck(plan.Bridges.First(b => b.Overlaps(street.Roadway)), street.Roadway);
        }

        DrawWater();
    }

    private static Material Ground(Picture picture) => new Material(picture.Name, Surface.Matte).With("Picture", picture);

    private void DrawStreet(StreetSection street)
    {
        if (!_streets.TryGetValue(street.Profile, out var look))
        {
            look = (Ground(GroundPictures.Street(street.Profile)), Ground(GroundPictures.StreetEnd(street.Profile)));
            _streets.Add(street.Profile, look);
        }

        var middle = street.Roadway.At(0f);
        var half = (street.Length - GroundPictures.CrossWalk) * 0.5f;
        var turn = street.IsAlongX ? 90f : 0f;
        Lay(look.Middle, 0f, street.Length - GroundPictures.CrossWalk * 2f, turn, GroundPictures.StreetPeriod);
        Lay(look.End, half, GroundPictures.CrossWalk, turn, GroundPictures.CrossWalk);
        Lay(look.End, -half, GroundPictures.CrossWalk, turn + 180f, GroundPictures.CrossWalk);

        void Lay(Material material, float along, float length, float degrees, float period)
        {
            var place = Matrix4x4.CreateScale(street.Profile.RoadWidth, 1f, length)
                * Matrix4x4.CreateRotationY(degrees * Maths.DegreesToRadians);
            place.Translation = middle + new Vector3(street.Direction.X, 0f, street.Direction.Y) * along;
            canvas.Set.Add(canvas.Floor, material, place, Color.White, new Vector4(1f, length / period, 0f, 0f), castsShadow: false);
        }
    }

    private void DrawBlock(Block block)
    {
        var pavement = block.District == District.Business ? _slabs : _bricks;
        if (block.Use is BlockUse.Buildings or BlockUse.Promenade)
        {
            canvas.Lay(block.Area, 0f, pavement, GroundPictures.SlabPeriod);
            return;
        }

        var (outer, inner) = (block.Area, block.Inner);
        canvas.Lay(outer with { MaxZ = inner.MinZ }, 0f, pavement, GroundPictures.SlabPeriod);
        canvas.Lay(outer with { MinZ = inner.MaxZ }, 0f, pavement, GroundPictures.SlabPeriod);
        canvas.Lay(inner with { MinX = outer.MinX, MaxX = inner.MinX }, 0f, pavement, GroundPictures.SlabPeriod);
        canvas.Lay(inner with { MinX = inner.MaxX, MaxX = outer.MaxX }, 0f, pavement, GroundPictures.SlabPeriod);
        if (block.Use != BlockUse.Park)
        {
            canvas.Lay(inner, 0f, block.District == District.Business ? _plaza : _flagstones, GroundPictures.PlazaPeriod);
            return;
        }

        foreach (var lot in block.Lots)
        {
            var (ground, period) = lot.Use == LotUse.Garden ? (_grass, GroundPictures.LawnPeriod) : (_slabs, GroundPictures.SlabPeriod);
            canvas.Lay(lot.Area, 0f, ground, period);
        }
    }

    /// <summary>Kerbs have no colliders, so they are kept too low for clipping to show. They stop at crosswalks.</summary>
    private void DrawKerbs(StreetSection street)
    {
        const float width = 0.3f;
        var road = street.Roadway;
        var (first, second) = street.IsAlongX
            ? (road with { MaxZ = road.MinZ + width }, road with { MinZ = road.MaxZ - width })
            : (road with { MaxX = road.MinX + width }, road with { MinX = road.MaxX - width });
        var length = street.Length - GroundPictures.CrossWalk * 1.5f;
        foreach (var side in (ReadOnlySpan<Area>)[first, second])
        {
            var kerb = street.IsAlongX ? Area.Around(side.Center, length, width) : Area.Around(side.Center, width, length);
            canvas.Fill(_kerb, canvas.Plain, kerb, 0f, 0.1f, GroundPictures.Kerb, castsShadow: false);
        }
    }

    private void DrawShore(Vector2 edge, float heading, float length)
    {
        var slope = new Vector2(CityPlan.ShoreWidth, -CityPlan.BedHeight);
        var place = Matrix4x4.CreateScale(length, 1f, slope.Length()) * Matrix4x4.CreateTranslation(0f, 0f, slope.Length() * 0.5f)
            * Matrix4x4.CreateRotationX(MathF.Atan2(slope.Y, slope.X)) * Matrix4x4.CreateRotationY(heading * Maths.DegreesToRadians)
            * Matrix4x4.CreateTranslation(edge.X, 0f, edge.Y);
        canvas.Set.Add(canvas.Floor, _shore, place, Color.White, new Vector4(length / 8f, -1f, 0f, 0f), castsShadow: false);
    }

    private void DrawDeck(Area deck, Area roadway)
    {
        canvas.Lay(deck with { MaxZ = roadway.MinZ }, 0f, _slabs, GroundPictures.SlabPeriod);
        canvas.Lay(deck with { MinZ = roadway.MaxZ }, 0f, _slabs, GroundPictures.SlabPeriod);
        canvas.Fill(canvas.Walls, canvas.Plain, deck, -CityPlan.BridgeThickness, 0f, Color.Hex(0xB04A36));
        canvas.Fill(_underside, canvas.Plain, deck.Shrunk(0.1f), -CityPlan.BridgeThickness, -0.5f, Color.Hex(0x7A4A40));
    }

    /// <summary>A pier at a corner of the land; what lies on the land is paved already.</summary>
    private void DrawBastion(Area pier)
    {
        canvas.Fill(canvas.Walls, canvas.Plain, pier, CityPlan.BedHeight, 0f, Color.Hex(0xBBA88A));
        var land = plan.Land.First(l => l.Overlaps(pier));
        var isWest = pier.MinX < land.MinX;
        canvas.Lay(isWest ? pier with { MaxX = land.MinX } : pier with { MinX = land.MaxX }, 0f, _slabs, GroundPictures.SlabPeriod);
        var rest = isWest ? pier with { MinX = land.MinX } : pier with { MaxX = land.MaxX };
        rest = pier.MinZ < land.MinZ ? rest with { MaxZ = land.MinZ } : rest with { MinZ = land.MaxZ };
        canvas.Lay(rest, 0f, _slabs, GroundPictures.SlabPeriod);
    }

    /// <summary>Subdivided because fog is computed per vertex.</summary>
    private void DrawWater()
    {
        const float piece = 250f;
        for (var x = -3000f; x < 3000f; x += piece)
        {
            for (var z = -3000f; z < 3000f; z += piece)
            {
                canvas.Lay(new Area(x, z, x + piece, z + piece), CityPlan.WaterHeight, canvas.Water, piece);
            }
        }
    }
}
