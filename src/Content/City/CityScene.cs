using Skyline.Content.City.Looks;
using Skyline.Content.City.Planning;
using Skyline.Content.City.Solids;
using Skyline.Engine.Running;
using Skyline.Utilities.Lighting;
using Skyline.World;

namespace Skyline.Content.City;

/// <summary>The open city that the game is played in.</summary>
public static class CityScene
{
    public const string Name = "City";

    /// <summary>Declares the scene; it is built from the plan whenever it is loaded, in the light of a palette.</summary>
    public static void Declare(Runtime runtime, CityPlan plan, Palette palette)
    {
        WorldLayers.NameAll(runtime.Physics.Layers);
        runtime.Scenes.Declare(Name, () => [new SolidBuilder(plan, runtime.Physics.Layers).Build(), CityDrawer.Build(plan, palette)]);
    }
}
