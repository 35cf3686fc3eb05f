using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;
using Skyline.Units.Player;

namespace Skyline.Content.City;

/// <summary>Creates scene objects for the plan's spawn locations and the player's start points.</summary>
internal static class SpawnPointBuilder
{
    public static SceneObject Build(CityPlan plan)
    {
        var root = new SceneObject("Places");
        var points = new List<SpawnPoint>();
        foreach (var place in plan.SpawnLocations)
        {
            points.Add(Add(place));
        }

        foreach (var arch in SpawnLocationFinder.FindArches(plan))
        {
            Add(arch);
        }

        root.Add(new PlayerSpawnPoint { SpawnPoints = points });
        return root;

        SpawnPoint Add(SpawnLocation place)
        {
            var thing = new SceneObject(place.Id, root);
            thing.SetPositionAndRotation(place.Position, Maths.Euler(0f, place.Heading, 0f));
            return thing.Add(new SpawnPoint { Key = new SpawnPointId(place.Id) });
        }
    }
}
