/*
 * Converts between settings objects and JSON by reflection, with one table that holds a writer and
 * a reader for each supported field type. Dump and Load walk the same fields through FieldsOf and
 * look up each field's type in that table. The readers are strict about the kind of a JSON value
 * and throw InvalidCastException on a mismatch, which RemoteSettings catches. ToInt, ToFloat and
 * ToEnum read single members under the same rules, but there a missing member is an error.
 */
using System.Numerics;
using System.Reflection;
using Newtonsoft.Json.Linq;

namespace Skyline.Configuration.Remote;

/// <summary>Writes the public fields of settings to a JSON object and reads them back; vectors are lists of numbers.</summary>
public static class JsonNodeUtility
{
    /// <summary>
    /// Supporting a new field type takes just an entry here, because FieldsOf uses the keys as its
    /// filter. A public field of another type is skipped in both directions without an error.
    /// </summary>
    private static readonly Dictionary<Type, (Func<object, JToken> Write, Func<JToken, object> Read)> Forms = new()
    {
        [typeof(float)] = (value => (float)value, node => ToNumber(node)),
        [typeof(int)] = (value => (int)value, node => ToInteger(node)),
        [typeof(string)] = (value => (string)value, node => Expect(node, JTokenType.String).Value<string>()!),
        [typeof(bool)] = (value => (bool)value, node => Expect(node, JTokenType.Boolean).Value<bool>()),
        [typeof(Vector2)] = (value => List((Vector2)value), node => new Vector2(ToNumber(node, 0), ToNumber(node, 1))),
        [typeof(Vector3)] = (value => List((Vector3)value), node => new Vector3(ToNumber(node, 0), ToNumber(node, 1), ToNumber(node, 2))),
        [typeof(List<int>)] = (value => new JArray((List<int>)value), node => Expect(node, JTokenType.Array).Select(ToInteger).ToList()),
    };

    public static JObject Dump(object settings)
    {
        var node = new JObject();
        foreach (var field in FieldsOf(settings))
        {
            // Null fields are left out, and Load skips missing members, so a null is not carried
            // over to the object that is loaded.
            if (field.GetValue(settings) is { } value)
            {
                node.Add(field.Name, Forms[field.FieldType].Write(value));
            }
        }

        return node;
    }

    /// <exception cref="InvalidCastException">A member is of another kind than its field.</exception>
    public static void Load(object settings, JObject node)
    {
        foreach (var field in FieldsOf(settings))
        {
            // A missing or null member leaves the field's current value, so a partial object
            // overrides only what it names.
            if (node[field.Name] is { Type: not JTokenType.Null } member)
            {
                field.SetValue(settings, Forms[field.FieldType].Read(member));
            }
        }
    }

    public static int ToInt(JObject node, string name) => ToInteger(Member(node, name));

    public static float ToFloat(JObject node, string name) => ToNumber(Member(node, name));

    /// <summary>
    /// Reads the number behind the enum value, not its name. Enum.ToObject accepts numbers that no
    /// member of the enum has.
    /// </summary>
    public static T ToEnum<T>(JObject node, string name)
        where T : struct, Enum =>
        (T)Enum.ToObject(typeof(T), ToInt(node, name));

    /// <summary>
    /// The filter guarantees that the table lookups in Dump and Load succeed, and sorting by
    /// metadata token gives the fields a stable order.
    /// </summary>
    private static IEnumerable<FieldInfo> FieldsOf(object settings) =>
        settings.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public)
            .Where(field => Forms.ContainsKey(field.FieldType))
            .OrderBy(field => field.MetadataToken);

    private static JArray List(Vector2 value) => [value.X, value.Y];

    private static JArray List(Vector3 value) => [value.X, value.Y, value.Z];

    private static JToken Member(JObject node, string name) => node[name] ?? throw new InvalidCastException($"There is no '{name}'.");

    /// <summary>
    /// A whole number written as 3.0 is a float token and is refused here.
    /// </summary>
    private static int ToInteger(JToken node) => Expect(node, JTokenType.Integer).Value<int>();

    /// <summary>
    /// Integers are accepted too, so 7 and 7.0 both give 7f.
    /// </summary>
    private static float ToNumber(JToken node) =>
        node.Type == JTokenType.Integer ? node.Value<float>() : Expect(node, JTokenType.Float).Value<float>();

    /// <summary>
    /// Reading [1, 2] as a Vector3 fails at index 2, while surplus numbers at the end are ignored.
    /// </summary>
    private static float ToNumber(JToken node, int index) =>
        Expect(node, JTokenType.Array).ElementAtOrDefault(index) is { } number
            ? ToNumber(number)
            : throw new InvalidCastException($"{node.Path} has too few numbers.");

    private static JToken Expect(JToken node, JTokenType type) =>
        node.Type == type ? node : throw new InvalidCastException($"{node.Path} must be of the type {type}, not {node.Type}.");
}
