using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Skyline.Metagame.Core.Json;

namespace Skyline.Configuration;

/// <summary>Applies a JSON patch document to another JSON document.</summary>
/// <remarks>
/// A transform is an object. Its members are merged into the document: objects member by member, while texts, numbers and whole
/// lists replace what was there. Four members of its own change what lies at a path, in the order in which they stand:
/// <code>
/// {
///   "GameSettings": { "LastPunchTime": 7 },
///   "@merge":   { "$.CharacterSet[?(@.Id == 'Velkar')]": { "BaseDamage": 12 } },
///   "@replace": { "$.CharacterSet[?(@.Id == 'Velkar')].Levels[0].Stats[0].Value": 150 },
///   "@add":     { "$.ChestSet": [ { "Id": "Silver", "ContentPackId": "Silver" } ] },
///   "@remove":  [ "$.OfferSet[?(@.Id == 'Summer')]" ]
/// }
/// </code>
/// "@add" appends all elements of a list to a list. A path that leads nowhere is an error.
/// </remarks>
public sealed class JsonTransform
{
    private static readonly JsonMergeSettings Merging = new() { MergeArrayHandling = MergeArrayHandling.Replace };
    private static readonly JsonSelectSettings Selecting = new() { ErrorWhenNoMatch = true, RegexMatchTimeout = TimeSpan.FromSeconds(1) };

    private readonly JObject _changes;

    private JsonTransform(JObject changes) => _changes = changes;

    public bool IsEmpty => _changes.Count == 0;

    public static JsonTransform Parse(string text) => new(JsonObject.Parse(text));

    /// <summary>The string value of a member if it is the transform's only one, else null.</summary>
    public string? OnlyValueOf(string member) => _changes.Count == 1 ? _changes[member]?.ToString() : null;

    public string Apply(string document)
    {
        var root = JsonObject.Parse(document);
        foreach (var (name, change) in _changes)
        {
            switch (name)
            {
                case "@merge":
                    ForEachPath(root, change, static (target, value) => ((JContainer)target).Merge(value, Merging));
                    break;
                case "@replace":
                    ForEachPath(root, change, static (target, value) => target.Replace(value));
                    break;
                case "@add":
                    ForEachPath(root, change, static (target, value) => Append((JArray)target, (JArray)value));
                    break;
                case "@remove":
                    foreach (var path in (JArray)change!)
                    {
                        Select(root, (string)path!).ForEach(static target => (target.Parent as JProperty ?? target).Remove());
                    }

                    break;
                default:
                    root.Merge(new JObject(new JProperty(name, change)), Merging);
                    break;
            }
        }

        return root.ToString(Formatting.None);
    }

    private static void ForEachPath(JObject root, JToken? changes, Action<JToken, JToken> change)
    {
        foreach (var (path, value) in (JObject)changes!)
        {
            Select(root, path).ForEach(target => change(target, value!.DeepClone()));
        }
    }

    private static void Append(JArray list, JArray added)
    {
        foreach (var element in added)
        {
            list.Add(element);
        }
    }

    private static List<JToken> Select(JObject root, string path)
    {
        var found = root.SelectTokens(path, Selecting).ToList();
        return found.Count > 0 ? found : throw new JsonException($"The path '{path}' leads nowhere.");
    }
}
