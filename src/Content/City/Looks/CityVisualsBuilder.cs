using Skyline.Content.City.Planning;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City.Looks;

/// <summary>Builds the city's visuals from its plan.</summary>
public static class CityVisualsBuilder
{
    public static SceneObject Build(CityPlan plan, Palette palette)
    {
        var canvas = new CityBatch();
        var lights = new CityLights();
        new GroundVisuals(plan, canvas).Build();
        new BuildingVisuals(plan, canvas).Build();
        new PropVisuals(plan, canvas, lights).Build();
        new BorderVisuals(plan, canvas).Build();
        new HorizonVisuals(canvas, new Random(plan.Seed)).Build();
        var city = new SceneObject("City");
        city.Add(canvas.Instances);
        city.Add(lights.LightPools);
        city.Add<FlashLampSwitcher>();
        city.Add(new CityAtmosphere(city.Add<VisualSetter>(), lights, palette, CloudPainter.Paint()));
        return city;
    }
}
