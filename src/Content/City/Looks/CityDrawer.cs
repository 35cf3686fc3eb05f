using Skyline.Content.City.Planning;
using Skyline.Engine.Drawing;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City.Looks;

/// <summary>Builds the city's visuals from its plan.</summary>
internal static class CityDrawer
{
    public static SceneObject Build(CityPlan plan, Palette palette)
    {
        var canvas = new Canvas();
        var lights = new CityLights();
        new GroundDrawer(plan, canvas).Draw();
        new BuildingDrawer(plan, canvas).Draw();
        new PropDrawer(plan, canvas, lights).Draw();
        new BorderDrawer(plan, canvas).Draw();
        new HorizonDrawer(canvas, new Random(plan.Seed)).Draw();
        var city = new SceneObject("City");
        city.Add(canvas.Set);
        city.Add(lights.Pools);
        city.Add(new CityMood(city.Add<VisualSetter>(), lights, palette, CloudPainter.Paint()));
        return city;
    }
}
