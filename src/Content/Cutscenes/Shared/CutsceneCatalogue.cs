using Skyline.Configuration.Assets;
using Skyline.Content.Characters;
using Skyline.Engine.Scenes;
using Skyline.Localization;
using Skyline.Missions.Cutscenes;

namespace Skyline.Content.Cutscenes.Shared;

/// <summary>The templates of all cutscenes, and what they share in one started game.</summary>
public sealed class CutsceneCatalogue(Cast cast, LocalizedFrasesDatabase phrases)
{
    public IEnumerable<GameObjectAsset> Templates => CutsceneRoster.Create().Select(cutscene =>
        new GameObjectAsset(cutscene.AssetId, new Template<Cutscene>(cutscene.GetType().Name, () => Build(cutscene))));

    internal Cast Cast => cast;

    internal CutsceneProps Props => field ??= new CutsceneProps();

    internal LocalizedFrase Phrase(string key) =>
        phrases.GetFrase(key) ?? throw new InvalidOperationException($"A cutscene needs the phrase '{key}'.");

    private SceneObject Build(CutsceneDefinition cutscene)
    {
        var scene = new ShotList(this, cutscene.GetType().Name, cutscene.Place);
        cutscene.Direct(scene);
        return scene.Finish(cutscene.Ending);
    }
}
