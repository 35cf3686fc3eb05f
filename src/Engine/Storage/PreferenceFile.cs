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

    /// <summary>Reads the newest file that is whole. Where none is, all stay as they are: their key may yet be found.</summary>
    /// <exception cref="IOException">There are files, and none can be read.</exception>
    public Dictionary<string, Preference> Load()
    {
        _key = null;
        IOException? damage = null;
        foreach (var name in new[] { Current, Former }.Where(folder.Has))
        {
            try
            {
                var values = Read(folder.ReadText(name));
                if (damage is not null)
                {
                    Log.Error($"{damage.Message} It is set aside, and the one before it is used", damage.InnerException!);
                    folder.SetAside(Current);
                }

                return values;
            }
            catch (Exception error) when (error is JsonException or CryptographicException or FormatException or OverflowException)
            {
                damage ??= new IOException($"'{folder.PathOf(name)}' is damaged.", error);
            }
        }

        return damage is null ? [] : throw damage;
    }

    /// <summary>Makes room for new files; the old ones stay in the folder under other names.</summary>
    public void SetAside()
    {
        folder.SetAside(Current);
        folder.SetAside(Former);
    }

    public void Save(IEnumerable<KeyValuePair<string, Preference>> values)
    {
        _key ??= InstallationKey.ReadOrMake(folder);
        var plain = new JObject();
        var hidden = new JObject();
        foreach (var (name, value) in values)
        {
            if (value.IsProtected)
            {
                hidden[name] = _key.Protect(name, Encoding.UTF8.GetBytes(JsonConvert.ToString(value.Value)));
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

        InstallationKey? key = null;
        foreach (var (name, token) in Section(document, "protected"))
        {
            key ??= InstallationKey.Read(folder);
            var revealed = key.Reveal(name, Convert.FromBase64String(ValueOf(token) as string ?? ""));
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
