using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Skyline.Localization;

/// <summary>Reads phrases from the table that translators work on: for each key its text by language, such as "en" and "ru".</summary>
public static class PhraseTable
{
    private const string English = "en";

    public static IEnumerable<LocalizedFrase> Read(string name, string json)
    {
        JObject table;
        try
        {
            table = JObject.Parse(json, new JsonLoadSettings { DuplicatePropertyNameHandling = DuplicatePropertyNameHandling.Error });
        }
        catch (JsonReaderException error)
        {
            throw new FormatException($"The phrases in {name} can't be read: {error.Message}", error);
        }

        return table.Properties().Select(phrase => ReadPhrase(name, phrase));
    }

    private static LocalizedFrase ReadPhrase(string name, JProperty phrase)
    {
        var texts = phrase.Value as JObject ?? throw new FormatException($"The phrase '{phrase.Name}' in {name} has no languages.");
        var frase = new LocalizedFrase
        {
            FraseKey = phrase.Name,
            DefaultStr = (string?)texts[English] ?? throw new FormatException($"The phrase '{phrase.Name}' in {name} has no English text."),
        };
        foreach (var (code, text) in texts)
        {
            if (code != English)
            {
                var language = LanguageCodes.Find(code)
                    ?? throw new FormatException($"The phrase '{phrase.Name}' in {name} is in the unknown language '{code}'.");
                frase.AddLanguage(language, (string?)text ?? "");
            }
        }

        return frase;
    }
}
