using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Skyline.Engine.Core.Diagnostics;

namespace Skyline.Engine.Storage;

/// <summary>
/// The preferences file. The previous version is kept as a backup and read when the current one is corrupt; a corrupt file is renamed so
/// that it never overwrites the backup.
/// </summary>
internal sealed class PreferenceFile(DataFolder folder)
{
    private const string Current = "preferences.json";
    private const string Backup = "preferences.former.json";

    private InstallationKey _key = null!;
    private bool _isCurrentDamaged;

    /// <summary>Reads the newest valid file. If none is valid, all are left untouched: their key may still be restored.</summary>
    /// <exception cref="IOException">There are files, and none can be read.</exception>
    /// <exception cref="UnauthorizedAccessException">The user may not read them.</exception>
    public Dictionary<string, Preference> Load()
    {
        _isCurrentDamaged = false;
        IOException? damage = null;
        foreach (var name in new[] { Current, Backup }.Where(folder.Exists))
        {
            try
            {
                var values = Read(ReadText(name));
                if (damage is not null)
                {
                    Log.Error("The newest preferences can't be read, so the ones before them are used", damage);
                    _isCurrentDamaged = true;
                }

                return values;
            }
            catch (Exception error) when (error is InvalidDataException or JsonException or CryptographicException or FormatException
                or OverflowException)
            {
                damage ??= new IOException(error is InvalidDataException ? error.Message : $"'{folder.PathOf(name)}' is damaged.", error);
            }
        }

        if (damage is not null)
        {
            throw damage;
        }

        _key = InstallationKey.ReadOrCreate(folder);
        return [];
    }

    /// <summary>Renames the existing files so that new ones can be written.</summary>
    public void SetAside()
    {
        folder.SetAside(Current);
        folder.SetAside(Backup);
    }

    /// <exception cref="IOException">Among others: the folder was away when it was read, and has come back with its own files.</exception>
    public void Save(IEnumerable<KeyValuePair<string, Preference>> values)
    {
        if (_key.IsReplacedIn(folder))
        {
            throw new IOException($"'{folder.Path}' holds another saved game, which is read when the game starts anew.");
        }

        _key.Store(folder);
        if (_isCurrentDamaged)
        {
            folder.SetAside(Current);
            _isCurrentDamaged = false;
        }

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
        folder.Write(Current, Encoding.UTF8.GetBytes(document.ToString()), Backup);
    }

    /// <summary>A file on a bad sector is as lost as one with a bad content. Only a missing key may still be restored.</summary>
    private string ReadText(string name)
    {
        try
        {
            return folder.ReadText(name);
        }
        catch (IOException error) when (!DataFolder.IsRefusal(error))
        {
            throw new InvalidDataException(error.Message, error);
        }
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
            var encrypted = Convert.FromBase64String(ValueOf(token) as string ?? "");
            key ??= InstallationKey.FindFor(folder, name, encrypted);
            var revealed = key.Unprotect(name, encrypted);
            values[name] = new Preference(ValueOf(Parse<JToken>(Encoding.UTF8.GetString(revealed))), IsProtected: true);
        }

        _key = key ?? InstallationKey.ReadOrCreate(folder);
        return values;
    }

    private static JObject Section(JObject document, string name) =>
        document[name] as JObject ?? throw new JsonException($"The section '{name}' is missing.");

    // Strings that look like dates must round-trip unchanged.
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
