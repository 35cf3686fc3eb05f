using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Json;
using JsonSerializer = Newtonsoft.Json.JsonSerializer;

namespace Skyline.Content.Configuration;

/// <summary>The default game configuration, merged from the JSON files it is authored in.</summary>
public static class GameConfigDocument
{
    /// <summary>Lists keep this order: heroes and districts are shown in it.</summary>
    private static readonly string[] Files =
    [
        "general", "device", "advertising", "economy", "missions", "enemies",
        "squad", "velkar", "quillon",
        "progressions", "business", "chinatown",
    ];

    public static GameConfig Read() => Join().ToObject<GameConfig>(JsonSerializer.Create(new DefaultSerializerSettings()))!;

    /// <summary>The merged document: a list may be spread over several files, any other value is in exactly one.</summary>
    public static JObject Join()
    {
        var document = new JObject();
        foreach (var file in Files)
        {
            foreach (var (name, value) in ReadFile(file))
            {
                if (document[name] is JArray list && value is JArray entries)
                {
                    list.Merge(entries);
                }
                else if (!document.TryAdd(name, value))
                {
                    throw new JsonException($"'{name}' is in {file}.json and in another file.");
                }
            }
        }

        return document;
    }

    private static JObject ReadFile(string file)
    {
        using var stream = typeof(GameConfigDocument).Assembly.GetManifestResourceStream(typeof(GameConfigDocument), $"Numbers.{file}.json")
            ?? throw new FileNotFoundException($"The game was built without {file}.json.");
        using var reader = new StreamReader(stream);
        try
        {
            return JsonObject.Parse(reader.ReadToEnd());
        }
        catch (JsonException error)
        {
            throw new JsonException($"{file}.json can't be read: {error.Message}", error);
        }
    }
}
