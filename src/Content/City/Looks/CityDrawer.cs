using System.Numerics;
using Skyline.Content.City.Planning;
using Skyline.Engine.Drawing;
using Skyline.Engine.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Content.City.Looks;

/// <summary>Shows the plan.</summary>
internal sealed class CityDrawer(CityPlan plan)
{
    private readonly InstanceSet _set = new();
    private readonly Material _matte = new("Ground", Surface.Matte);
    private readonly Mesh _box = MeshBuilder.UnitBox();
    private readonly Mesh _walls = MeshBuilder.UnitWalls();

    public SceneObject Build()
    {
        foreach (var land in plan.Land)
        {
            Fill(land, -5f, -0.02f, Color.Hex(0x55565E));
        }

        Fill(plan.Whole.Shrunk(-2000f), CityPlan.WaterHeight - 1f, CityPlan.WaterHeight, Color.Hex(0x3B7D92));
        foreach (var bridge in plan.Bridges)
        {
            Fill(bridge, -0.9f, -0.01f, Color.Hex(0x77736C));
        }

        foreach (var block in plan.Blocks)
        {
            Fill(block.Area, -1f, 0f, block.Use == BlockUse.Park ? Color.Hex(0x6E9B4C) : Color.Hex(0xB8AFA2));
        }

        foreach (var building in plan.Buildings)
        {
            foreach (var volume in building.Volumes)
            {
                Fill(volume.Area, volume.Bottom, volume.Top, volume.Tint);
            }
        }

        var city = new SceneObject("City");
        city.Add(_set);
        return city;
    }

    private void Fill(Area area, float bottom, float top, Color color) => _set.Add(
        _box, _matte, Matrix4x4.CreateScale(area.Width, top - bottom, area.Depth) * Matrix4x4.CreateTranslation(area.At((bottom + top) * 0.5f)), color);
}
