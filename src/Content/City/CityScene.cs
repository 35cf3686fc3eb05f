using Skyline.Content.Audio;
using Skyline.Content.Characters;
using Skyline.Content.Characters.Pedestrians;
using Skyline.Content.City.Ambience;
using Skyline.Content.City.Districts;
using Skyline.Content.City.Looks;
using Skyline.Content.City.LootBoxes;
using Skyline.Content.City.Planning;
using Skyline.Content.City.Solids;
using Skyline.Content.City.Traffic;
using Skyline.Content.City.Water;
using Skyline.Engine.Core;
using Skyline.Engine.Scenes;
using Skyline.Services.Audio;
using Skyline.Units;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City;

/// <summary>The open city that the game is played in.</summary>
public static class CityScene
{
    public const string Name = "City";

    /// <summary>
    /// Registers the scene, which is built from the plan on every load. The first build starts on worker threads during startup.
    /// Loot boxes, sounds and the people at the market need the game's services and content; a tool that only shows the city leaves
    /// them out.
    /// </summary>
    public static void Declare(
        Runtime runtime, Func<CityPlan> makePlan, Palette palette, Func<SoundCatalogue>? sounds = null, Func<Cast>? cast = null)
    {
        var layers = runtime.Physics.Layers;
        WorldLayers.NameAll(layers);
        var group = runtime.Audio.Group(SoundsManager.SoundsKey);
        var plan = new Lazy<CityPlan>(makePlan);
        var next = Prepare();
        runtime.Tasks.Run(Task.Run(() => Parallel.ForEach(next, static part => _ = part.Value)), "Building the city ahead");
        runtime.Scenes.Register(Name, () =>
        {
            var city = next;
            next = Prepare();
            return city.Select(static part => part.Value);
        });

        Lazy<SceneObject>[] Prepare() =>
        [
            new(() => new CityColliderBuilder(plan.Value, layers).Build()),
            new(() => CityVisualsBuilder.Build(plan.Value, palette)),
            new(() => SpawnPointBuilder.Build(plan.Value)),
            new(() => sounds is null ? new SceneObject("No loot") : LootBoxBuilder.Build(plan.Value, layers)),
            new(() => sounds is null ? new SceneObject("No sounds") : new AmbienceBuilder(plan.Value, sounds(), group).Build()),
            new(() => cast is null ? new SceneObject("No people") : MarketPeople.Build(plan.Value, cast())),
            new(() => SceneGridBuilder.Build(plan.Value)),
            new(() => TrafficLightBuilder.Build(plan.Value, layers)),
            new(() => NavMeshBuilder.Build(plan.Value)),
            new(() => DistrictBuilder.Build(plan.Value, layers)),
            new(() => new WaterBuilder(plan.Value, layers).Build()),
        ];
    }
}
