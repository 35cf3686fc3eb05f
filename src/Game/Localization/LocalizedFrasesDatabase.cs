using System.Text;

namespace Skyline.Localization;

/// <summary>Phrases by their keys, and the labels that want to know when the language changes.</summary>
public sealed class LocalizedFrasesDatabase(params IEnumerable<LocalizedFrase> frases)
{
    private const string NumberSymbolsCharacters = "0123456789!\"#$%&'()*+,-./:;<=>?@[\\]^_`{|}~";
    private const string DefaultLatinCharacters = "abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";
    private const string DefaultCyrillicCharacters = "АаБбВвГгДдЕеЁёЖжЗзИиЙйКкЛлМмНнОоПпРрСсТтУуФфХхЦцЧчШшЩщЪъЫыЬьЭэЮюЯя";

    private Dictionary<string, LocalizedFrase>? _phrasesDictionary;
    private Action? _setLanguage;

    public static string Latin => NumberSymbolsCharacters + DefaultLatinCharacters;

    public static string Cyrillic => NumberSymbolsCharacters + DefaultCyrillicCharacters;

    public IReadOnlyList<LocalizedFrase> Frases { get; } = [.. frases];

    /// <summary>Null for an unknown key.</summary>
    public LocalizedFrase? GetFrase(string? key)
    {
        _phrasesDictionary ??= Frases.ToDictionary(static frase => frase.FraseKey);
        return key is null ? null : _phrasesDictionary.GetValueOrDefault(key);
    }

    public void AddSetLanguageEvent(Action callback) => _setLanguage += callback;

    public void RemoveSetLanguageEvent(Action callback) => _setLanguage -= callback;

    /// <summary>Tells all labels that the language changed.</summary>
    public void Setlanguage() => _setLanguage?.Invoke();

    /// <summary>Every character that the phrases need in a language, after those of a first text.</summary>
    public string GetUniqueCharactersList(string seed, SystemLanguage language)
    {
        var all = new StringBuilder(seed);
        foreach (var frase in Frases)
        {
            all.Append(frase.GetValueByLang(language));
        }

        return string.Concat(all.ToString().Distinct());
    }
}
