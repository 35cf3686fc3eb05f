using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Localization;

/// <summary>Stores the chosen language and notifies all texts when it changes.</summary>
public sealed class LanguageController : Component
{
    private const string Preference = "SavedLanguage";
    private const int NeverChosen = -1;

    public event Action? SetLanguageEvent;

    /// <summary>The number of the chosen language, -1 before the player chose one.</summary>
    public static int SavedLanguage
    {
        get => Runtime.Preferences.GetInt(Preference, NeverChosen);
        set => Runtime.Preferences.Set(Preference, value);
    }

    /// <summary>The language of all texts: the player's choice, else the computer's.</summary>
    public static SystemLanguage Language
    {
        get
        {
            var saved = SavedLanguage;
            return saved == NeverChosen ? DeviceLanguage : (SystemLanguage)saved;
        }
    }

    public IReadOnlyList<LocalizedFrasesDatabase> Databases { get; init; } = [];

    /// <summary>The font of each language; only its fonts count.</summary>
    public LocalizedFrase LangFonts { get; init; } = new();

    public Font? Font => GetFontByLang(Language);

    private static SystemLanguage DeviceLanguage => LanguageCodes.Find(Runtime.SystemLanguage) switch
    {
        { } language and (SystemLanguage.French or SystemLanguage.Indonesian or SystemLanguage.Portuguese
            or SystemLanguage.Russian or SystemLanguage.Spanish) => language,
        _ => SystemLanguage.English,
    };

    public SystemLanguage GetCurrentLanguage() => Language;

    public void SetLanguage(SystemLanguage language)
    {
        SavedLanguage = (int)language;
        foreach (var database in Databases)
        {
            database.Setlanguage();
        }

        SetLanguageEvent?.Invoke();
    }

    public Font? GetFontByLang(SystemLanguage language)
    {
        if (language == SystemLanguage.English && LangFonts.DefaultFont is { } font)
        {
            return font;
        }

        var line = LangFonts.GetLanguageId(language);
        return line < 0 ? null : LangFonts.Lines[line].Font;
    }
}
