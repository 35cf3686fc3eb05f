using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Skyline.Engine.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>
/// The document of all preferences. The one before the last is kept beside it and read when the last is damaged;
/// a damaged file is set aside, so that it never takes the place of the good copy.
/// </summary>
internal sealed class PreferenceFile(DataFolder folder)
{
    private const string Current = "preferences.json";
    private const string Former = "preferences.former.json";

    private InstallationKey? _key;

    private InstallationKey Key => _key ??= InstallationKey.Of(folder);

    public Dictionary<string, Preference> Load()
    {
        foreach (var name in new[] { Current, Former })
        {
            if (!folder.Has(name))
            {
                continue;
            }

            try
            {
                return Read(folder.ReadText(name));
            }
            catch (Exception error) when (error is JsonException or CryptographicException or FormatException or OverflowException)
            {
                var aside = folder.SetAside(name);
                Log.Error($"'{folder.PathOf(name)}' is damaged and was set aside as '{aside}'", error);
            }
        }

        return [];
    }

    public void Save(IEnumerable<KeyValuePair<string, Preference>> values)
    {
        var plain = new JObject();
        var hidden = new JObject();
        foreach (var (name, value) in values)
        {
            if (value.IsProtected)
            {
                hidden[name] = Key.Protect(name, Encoding.UTF8.GetBytes(JsonConvert.ToString(value.Value)));
            }
            else
            {
                plain[name] = new JValue(value.Value);
            }
        }

        var document = new JObject { ["values"] = plain, ["protected"] = hidden };
        folder.Write(Current, Encoding.UTF8.GetBytes(document.ToString()), Former);
    }

    private Dictionary<string, Preference> Read(string text)
    {
        var document = Parse<JObject>(text);
        var values = new Dictionary<string, Preference>();
        foreach (var (name, token) in Section(document, "values"))
        {
            values[name] = new Preference(ValueOf(token), IsProtected: false);
        }

        foreach (var (name, token) in Section(document, "protected"))
        {
            var revealed = Key.Reveal(name, Convert.FromBase64String(ValueOf(token) as string ?? ""));
            values[name] = new Preference(ValueOf(Parse<JToken>(Encoding.UTF8.GetString(revealed))), IsProtected: true);
        }

        return values;
    }

    private static JObject Section(JObject document, string name) =>
        document[name] as JObject ?? throw new JsonException($"The section '{name}' is missing.");

    // A text that looks like a date has to come back as it was written.
    private static T Parse<T>(string text) where T : JToken
    {
        using var reader = new JsonTextReader(new StringReader(text)) { DateParseHandling = DateParseHandling.None };
        return JToken.ReadFrom(reader) as T ?? throw new JsonException("The document has another form.");
    }

    private static object ValueOf(JToken? token) => token switch
    {
        JValue { Type: JTokenType.Integer } number => (int)number,
        JValue { Type: JTokenType.Float } number => (float)number,
        JValue { Type: JTokenType.String } text => (string)text!,
        _ => throw new JsonException($"'{token}' is no value of a preference."),
    };
}
