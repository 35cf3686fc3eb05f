using Skyline.Content.City.Planning;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Physics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;
using Skyline.World.LootBoxes;

namespace Skyline.Content.City.LootBoxes;

/// <summary>Puts the chests and graffiti into the city and says what they pay.</summary>
internal static class LootBoxBuilder
{
    private const int ChestCash = 200;
    private const int GraffitiCash = 100;
    private const int BulletinChestCash = 500;
    private const int BulletinChestInterval = 4;

    public static SceneObject Build(CityPlan plan, LayerTable layers)
    {
        var root = new SceneObject("Loot boxes");
        var (chests, graffiti) = (new SceneObject("Chests", root), new SceneObject("Graffiti", root));
        var scene = new SceneId(CityScene.Name);
        var configs = new LootBoxStorageConfigs(new LootBoxStorageConfig(
            scene,
            [.. AddBoxes(chests, LootPlaces.Chests(plan), new ChestModel().AddTo).Select(ChestReward)],
            [.. AddBoxes(graffiti, LootPlaces.Graffiti(plan), new GraffitiModel().AddTo).Select(GraffitiReward)]));
        chests.Add(new ChestLootBoxStorage { Configs = configs, SceneId = scene });
        graffiti.Add(new GraffitiLootBoxStorage { Configs = configs, SceneId = scene });
        return root;

        IEnumerable<int> AddBoxes(SceneObject storage, IEnumerable<LootPlaces.Place> places, Func<SceneObject, int, BaseLootBoxObject> add)
        {
            foreach (var (index, place) in places.Index())
            {
                var box = new SceneObject($"{storage.Name} {index + 1}", storage) { Layer = layers[WorldLayers.EnemyDetectableObject] };
                box.SetPositionAndRotation(place.Position, Maths.Euler(0f, place.Heading, 0f));
                yield return add(box, index + 1).Id;
            }
        }
    }

    private static LootBoxObjectConfig ChestReward(int id) =>
        id % BulletinChestInterval == 0 ? new(id, BulletinChestCash, HasAdvertise: true) : new(id, ChestCash, HasAdvertise: false);

    private static LootBoxObjectConfig GraffitiReward(int id) => new(id, GraffitiCash, HasAdvertise: false);
}
