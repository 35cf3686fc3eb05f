using System.Numerics;
using Skyline.Content.City.Looks.Grounds;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.City.Looks.Walls;
using Skyline.Content.City.Planning;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;

namespace Skyline.Content.City.Looks;

/// <summary>Shows houses: painted walls, ledges between storeys, roofs with a rim.</summary>
internal sealed class BuildingDrawer
{
    /// <summary>Little enough for a hero who runs up the wall to pass over it.</summary>
    private const float Overhang = 0.3f;

    private static readonly Color[] RoofTints =
        [Color.Hex(0x9A9C9E), Color.Hex(0xB3A797), Color.Hex(0x7F858B), Color.Hex(0xA58E7C), Color.Hex(0xC4C0B6)];

    private readonly CityPlan _plan;
    private readonly Canvas _canvas;
    private readonly Random _random;
    private readonly Dictionary<Facade, Material> _walls;
    private readonly Material _roofing = new Material("Roofing", Surface.Matte).With("Picture", GroundPictures.Roofing());
    private readonly MeshLevels _roof = new(Shapes.Roof());
    private readonly MeshLevels _eaves = new(OldTownMeshes.Eaves(0.028f), 700f);
    private readonly MeshLevels _broadEaves = new(OldTownMeshes.Eaves(0.14f));
    private readonly MeshLevels _ledge = new(MeshBuilder.UnitBox(), 260f);

    public BuildingDrawer(CityPlan plan, Canvas canvas)
    {
        (_plan, _canvas) = (plan, canvas);
        _random = new Random(plan.Seed);
        _walls = WallPictures.PaintAll().ToDictionary(
            static p => p.Key, static p =>
                new Material(p.Key.ToString(), Surface.Facade).With("Picture", p.Value).With("Lit", p.Key >= Facade.Lobby ? 1f : 0f));
    }

    public void Draw()
    {
        foreach (var building in _plan.Buildings)
        {
            Draw(building);
        }
    }

    /// <summary>The height of a storey, the width of a bay, and the storeys between two ledges; 0 has none.</summary>
    private static (float Storey, float Bay, int Ledges) MeasuresOf(Facade facade) => facade switch
    {
        Facade.Glass => (3.6f, 3.4f, 0),
        Facade.Stone => (3.6f, 3.2f, 5),
        Facade.Ribs => (3.6f, 3f, 0),
        Facade.Bands => (3.5f, 4.2f, 4),
        Facade.Brick => (4.2f, 4.4f, 0),
        Facade.Balconies => (3.2f, 4.6f, 1),
        Facade.Decks => (3.2f, 7f, 1),
        Facade.Frame => (4f, 5.5f, 1),
        Facade.Plaster => (3.3f, 3.6f, 1),
        Facade.Tenement => (3.3f, 3f, 3),
        Facade.Lattice => (3.4f, 3.6f, 1),
        _ => (20f, 4.8f, 0),
    };

    private void Draw(Building building)
    {
        for (var i = 0; i < building.Volumes.Count; i++)
        {
            var volume = building.Volumes[i];
            DrawWalls(volume);
            if (i + 1 == building.Volumes.Count || building.Volumes[i + 1].Area != volume.Area)
            {
                DrawRoof(volume);
                DrawEaves(building, volume);
            }
            else
            {
                DrawLedge(volume, Overhang, volume.Top - 0.25f, volume.Top + 0.2f);
            }
        }
    }

    /// <summary>Rims are too thin for the sun's map: a lid below the roof casts its shadow instead.</summary>
    private void DrawRoof(Volume volume)
    {
        var tint = Color.Lerp(volume.Tint, Color.Hex(0xA8A6A2), 0.45f);
        var rim = volume.Area.Shrunk(-Overhang);
        _canvas.Fill(_roof, _canvas.Plain, rim, volume.Top - 0.7f, volume.Top, tint, castsShadow: false);
        _canvas.Fill(_canvas.Floor, _canvas.Plain, volume.Area, volume.Top - 0.4f, volume.Top - 0.3f, tint);
        var inside = Area.Around(rim.Center, rim.Width * Shapes.RoofInside, rim.Depth * Shapes.RoofInside);
        var felt = Color.Lerp(tint, RoofTints[_random.Next(RoofTints.Length)], 0.6f);
        _canvas.Lay(inside, volume.Top, _roofing, GroundPictures.RoofPeriod, felt);
    }

    private void DrawLedge(Volume volume, float overhang, float bottom, float top) =>
        _canvas.Fill(_ledge, _canvas.Plain, volume.Area.Shrunk(-overhang), bottom, top, volume.Tint, castsShadow: false);

    private void DrawEaves(Building building, Volume volume)
    {
        var (shape, height) = building.Kind switch
        {
            BuildingKind.Pagoda => (_broadEaves, 2f),
            BuildingKind.TeaHouse => (_eaves, 1.3f),
            BuildingKind.ShopHouse when _random.NextSingle() < 0.5f => (_eaves, 1.1f),
            _ => (null, 0f),
        };
        if (shape is not null)
        {
            var place = Matrix4x4.CreateScale(volume.Area.Width, height, volume.Area.Depth);
            place.Translation = volume.Area.At(volume.Top - height - 0.06f);
            _canvas.Set.Add(shape, _canvas.Plain, place, Color.White, castsShadow: building.Kind == BuildingKind.Pagoda);
        }
    }

    private void DrawWalls(Volume volume)
    {
        var (storey, bay, ledges) = MeasuresOf(volume.Facade);
        var isGroundFloor = volume.Facade >= Facade.Lobby;
        var parameters = new Vector4(storey, bay, _random.Next(WallPictures.CellsAcross) + _random.NextSingle(),
            _random.Next(WallPictures.CellsAcross) + 1);
        _canvas.Fill(_canvas.Walls, _walls[volume.Facade], volume.Area, volume.Bottom, volume.Top, volume.Tint, parameters);
        var count = Math.Max(1, (int)((volume.Top - volume.Bottom) / storey + 0.5f));
        for (var i = ledges; ledges > 0 && !isGroundFloor && i < count; i += ledges)
        {
            var height = volume.Bottom + (volume.Top - volume.Bottom) * i / count;
            DrawLedge(volume, 0.22f, height - 0.14f, height + 0.1f);
        }
    }
}
