using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Skyline.Content.Enemies;
using Skyline.Content.Heroes;
using Skyline.Content.Heroes.Shared;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Json;
using JsonSerializer = Newtonsoft.Json.JsonSerializer;

namespace Skyline.Content.Configuration;

/// <summary>The default game configuration, merged from the JSON files it is authored in and the enemies' definitions.</summary>
public static class GameConfigDocument
{
    private static readonly string[] GlobalFiles = ["general", "device", "advertising", "economy", "progressions", "business", "chinatown"];

    public static GameConfig Read() => Merge().ToObject<GameConfig>(CreateSerializer())!;

    /// <summary>The merged document: a list may be spread over several files, any other value is in exactly one.</summary>
    public static JObject Merge()
    {
        var document = new JObject();
        var documents = new EmbeddedDocuments(typeof(GameConfigDocument).Assembly);
        foreach (var file in Files(documents))
        {
            foreach (var (name, value) in ReadFile(documents, file))
            {
                if (ListOf(document[name]) is { } list && ListOf(value) is { } entries)
                {
                    list.Merge(entries);
                }
                else if (!document.TryAdd(name, value))
                {
                    throw new JsonException($"'{name}' is in {file} and in another file.");
                }
            }
        }

        document.Add(nameof(GameConfig.EnemySet), JToken.FromObject(EnemyRoster.CreateStats(), CreateSerializer()));
        return document;
    }

    /// <summary>Lists keep this order, and heroes and districts are shown in it.</summary>
    private static IEnumerable<string> Files(EmbeddedDocuments documents) => GlobalFiles
        .Select(name => $"Configuration/{name}.json")
        .Concat(HeroRoster.Create().OfType<HeroDefinition>().Select(hero => $"Heroes/{hero.Id}/config.json"))
        .Union(documents.EndingWith("config.json"));

    /// <summary>Some sets wrap their list in an object that holds nothing else.</summary>
    private static JArray? ListOf(JToken? value) => (value is JObject { Count: 1 } set ? set["Items"] : value) as JArray;

    private static JsonSerializer CreateSerializer() => JsonSerializer.Create(new DefaultSerializerSettings());

    private static JObject ReadFile(EmbeddedDocuments documents, string file)
    {
        try
        {
            return JsonObject.Parse(documents.Read(file));
        }
        catch (JsonException error)
        {
            throw new JsonException($"{file} can't be read: {error.Message}", error);
        }
    }
}
