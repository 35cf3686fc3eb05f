using Skyline.Content.City.Planning;
using Skyline.Engine.Scenes;

namespace Skyline.Content.City.Looks;

/// <summary>Shows the plan.</summary>
internal static class CityDrawer
{
    public static SceneObject Build(CityPlan plan, bool isEvening)
    {
        var canvas = new Canvas();
        new GroundDrawer(plan, canvas).Draw();
        new BuildingDrawer(plan, canvas).Draw();
        new PropDrawer(plan, canvas, isEvening).Draw();
        new HorizonDrawer(canvas, new Random(plan.Seed)).Draw();
        var city = new SceneObject("City");
        city.Add(canvas.Set);
        return city;
    }
}
