using System.Numerics;
using Skyline.Content.City.Looks.Grounds;
using Skyline.Content.City.Looks.Props;
using Skyline.Content.City.Looks.Walls;
using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;

namespace Skyline.Content.City.Looks;

/// <summary>Builds the visible part of buildings: textured walls, ledges and roofs.</summary>
internal sealed class BuildingVisuals
{
    /// <summary>Small enough for a wall-running hero to pass over.</summary>
    private const float Overhang = 0.3f;

    /// <summary>Metres by which eaves stand out, however wide the house is: a hero on the wall only brushes them.</summary>
    private const float EavesReach = 0.45f;
    private const float EavesShare = 0.02f;

    private const float RoofStep = 0.002f;

    private static readonly Color[] RoofTints =
        [Color.Hex(0x8FA4B4), Color.Hex(0xD9C4A0), Color.Hex(0x8FB094), Color.Hex(0xC98E70), Color.Hex(0xDAD6CA)];

    private readonly CityPlan _plan;
    private readonly CityBatch _canvas;
    private readonly Random _random;
    private readonly Dictionary<Facade, Material> _walls;
    private readonly Dictionary<(int Bays, float Width), MeshLods> _piers = [];
    private readonly Material _roofing = new Material("Roofing", ShaderKind.Matte).WithTexture(GroundTextures.Roofing());
    private readonly MeshLods _roof = new(CityShapes.Roof());
    private readonly Material _tiles = new Material("Tiles", ShaderKind.Matte).WithTexture(GroundTextures.Tiles());
    private readonly MeshLods[] _eaves =
        [.. OldTownMeshes.Glazes.Select(static g => new MeshLods(OldTownMeshes.Eaves(EavesShare, g), 260f))];
    private readonly MeshLods _broadEaves = new(OldTownMeshes.Eaves(0.2f, OldTownMeshes.Glazes[0]));
    private readonly MeshLods _ledge = new(CityShapes.Ledge(), 220f);
    private readonly List<(Area Rim, float Top)> _roofs = [];

    public BuildingVisuals(CityPlan plan, CityBatch canvas)
    {
        _plan = plan;
        _canvas = canvas;
        _random = new Random(plan.Seed);
        _walls = WallTextures.PaintAll().ToDictionary(
            static p => p.Key, static p =>
                new Material(p.Key.ToString(), ShaderKind.Facade).WithTexture(p.Value).With("Lit", p.Key >= Facade.Lobby ? 1f : 0f));
    }

    public void Build()
    {
        foreach (var building in _plan.Buildings)
        {
            Build(building);
        }
    }

    private void Build(Building building)
    {
        for (var i = 0; i < building.Volumes.Count; i++)
        {
            var volume = building.Volumes[i];
            AddWalls(volume);
            var area = volume.Area;
            _canvas.Instances.AddOccluder(new Bounds(new(area.MinX, 0f, area.MinZ), new(area.MaxX, volume.Top, area.MaxZ)));
            if (i + 1 == building.Volumes.Count || building.Volumes[i + 1].Area != volume.Area)
            {
                AddRoof(building.Kind, volume);
            }
            else
            {
                AddLedge(volume, Overhang, volume.Top - 0.25f, volume.Top + 0.2f);
            }
        }
    }

    /// <summary>The rims of neighbours overlap: where both lie equally high, the seam would flicker.</summary>
    private float RaiseAboveNeighbours(Area rim, float top)
    {
        while (_roofs.Exists(roof => MathF.Abs(roof.Top - top) < RoofStep / 2f && roof.Rim.Overlaps(rim)))
        {
            top += RoofStep;
        }

        _roofs.Add((rim, top));
        return top;
    }

    /// <summary>Rims are too thin for the shadow map, so a slab below the roof casts the shadow instead.</summary>
    private void AddRoof(BuildingKind kind, Volume volume)
    {
        var isTiled = kind is BuildingKind.Pagoda or BuildingKind.TeaHouse or BuildingKind.ShopHouse;
        var glaze = kind == BuildingKind.Pagoda ? 0 : _random.Next(OldTownMeshes.Glazes.Length);
        var tint = isTiled ? OldTownMeshes.Glazes[glaze] * 0.8f : Color.Lerp(volume.Tint, Color.Hex(0xD0C8B8), 0.45f) * 0.9f;
        var rim = volume.Area.Shrunk(-Overhang);
        var top = RaiseAboveNeighbours(rim, volume.Top);
        _canvas.AddBox(_roof, _canvas.Reliefs, rim, top - (isTiled ? 0.25f : 0.9f), top, tint, castsShadow: false);
        _canvas.AddBox(_canvas.Floor, _canvas.Reliefs, volume.Area, volume.Top - 0.4f, volume.Top - 0.3f, tint);
        var inside = Area.Around(rim.Center, rim.Width * CityShapes.RoofInside, rim.Depth * CityShapes.RoofInside);
        if (isTiled)
        {
            _canvas.AddGround(inside, top, _tiles, GroundTextures.RoofPeriod, OldTownMeshes.Glazes[glaze]);
            AddEaves(volume, kind == BuildingKind.Pagoda, glaze);
        }
        else
        {
            _canvas.AddGround(inside, top, _roofing, GroundTextures.RoofPeriod, RoofTints[_random.Next(RoofTints.Length)]);
        }
    }

    private void AddLedge(Volume volume, float overhang, float bottom, float top) =>
        _canvas.AddBox(_ledge, _canvas.Reliefs, volume.Area.Shrunk(-overhang), bottom, top, volume.Tint, castsShadow: false);

    private void AddEaves(Volume volume, bool isBroad, int glaze)
    {
        var height = isBroad ? 2f : 1.2f;
        var (area, scale) = isBroad ? (volume.Area, 1f) : (volume.Area.Shrunk(-EavesReach), 0.5f / (0.5f + EavesShare));
        var transform = Matrix4x4.CreateScale(area.Width * scale, height, area.Depth * scale);
        transform.Translation = volume.Area.At(volume.Top - height - 0.06f);
        _canvas.Instances.Add(isBroad ? _broadEaves : _eaves[glaze], _canvas.Reliefs, transform, Color.White, castsShadow: isBroad);
    }

    private void AddWalls(Volume volume)
    {
        var measures = WallDimensions.Of(volume.Facade);
        var parameters = new Vector4(measures.Storey, measures.Bay, _random.Next(WallTextures.CellsAcross) + _random.NextSingle(),
            _random.Next(WallTextures.CellsAcross) + 1);
        _canvas.AddBox(_canvas.Walls, _walls[volume.Facade], volume.Area, volume.Bottom, volume.Top, volume.Tint, parameters);
        var count = measures.StoreysIn(volume.Top - volume.Bottom);
        for (var i = measures.Ledges; measures.Ledges > 0 && i < count; i += measures.Ledges)
        {
            var height = volume.Bottom + (volume.Top - volume.Bottom) * i / count;
            AddLedge(volume, 0.24f, height - 0.14f, height + 0.1f);
        }

        for (var side = 0; measures.Pier > 0f && side < 4; side++)
        {
            AddPiers(volume, measures, side);
        }
    }

    /// <summary>Geometry for close range; at a distance the piers in the wall texture take over.</summary>
    private void AddPiers(Volume volume, WallDimensions measures, int side)
    {
        var (length, depth) = side % 2 == 0 ? (volume.Area.Width, volume.Area.Depth) : (volume.Area.Depth, volume.Area.Width);
        var bays = measures.BaysIn(length);
        if (!_piers.TryGetValue((bays, measures.Pier), out var piers))
        {
            piers = new MeshLods(CityShapes.Piers(bays, measures.Pier), 45f) { FlatTone = 1.1f };
            _piers.Add((bays, measures.Pier), piers);
        }

        var transform = Matrix4x4.CreateScale(length, volume.Top - volume.Bottom - 0.1f, 0.2f)
            * Matrix4x4.CreateTranslation(0f, 0f, depth * 0.5f) * Matrix4x4.CreateRotationY(side * MathF.PI / 2f)
            * Matrix4x4.CreateTranslation(volume.Area.At(volume.Bottom));
        _canvas.Instances.Add(piers, _canvas.Reliefs, transform, volume.Tint, castsShadow: false);
    }
}
