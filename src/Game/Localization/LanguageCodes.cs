namespace Skyline.Localization;

/// <summary>The two-letter code of each language, as used in phrase tables and the OS settings.</summary>
public static class LanguageCodes
{
    private static readonly Dictionary<string, SystemLanguage> Languages = new()
    {
        ["en"] = SystemLanguage.English,
        ["fr"] = SystemLanguage.French,
        ["id"] = SystemLanguage.Indonesian,
        ["pt"] = SystemLanguage.Portuguese,
        ["ro"] = SystemLanguage.Romanian,
        ["ru"] = SystemLanguage.Russian,
        ["sh"] = SystemLanguage.SerboCroatian,
        ["sk"] = SystemLanguage.Slovak,
        ["sl"] = SystemLanguage.Slovenian,
        ["es"] = SystemLanguage.Spanish,
    };

    public static SystemLanguage? Find(string code) => Languages.TryGetValue(code, out var language) ? language : null;
}
