using System.Globalization;
using Skyline.Engine.Ui.Elements;
using Skyline.Engine.Ui.Typography;

namespace Skyline.Localization;

/// <summary>A phrase in all languages, falling back to English. Its texts may contain placeholders such as {0}.</summary>
public sealed class LocalizedFrase
{
    private readonly List<StringValue> _lines = [];

    public string FraseKey { get; init; } = "empty";

    /// <summary>The English text.</summary>
    public string DefaultStr { get; set; } = "";

    public Font? DefaultFont { get; init; }

    /// <summary>The texts of all other languages.</summary>
    public IReadOnlyList<StringValue> Lines
    {
        get => _lines;
        init => _lines = [.. value];
    }

    /// <summary>The text in the player's language.</summary>
    public string Value => GetValueByLang(LanguageController.Language);

    /// <summary>The formatted text in the current language; without arguments, the raw text.</summary>
    public string GetValue(params object?[]? arguments) =>
        arguments is null ? Value : string.Format(CultureInfo.InvariantCulture, Value, arguments);

    public string GetValueByLang(SystemLanguage language)
    {
        var line = GetLanguageId(language);
        return language == SystemLanguage.English || line < 0 || string.IsNullOrEmpty(_lines[line].Val) ? DefaultStr : _lines[line].Val!;
    }

    /// <summary>The phrase's own font for a language, else the language's default font.</summary>
    public Font? GetFontByLang(SystemLanguage language, LanguageController? languageController) =>
        language == SystemLanguage.English && DefaultFont is not null
            ? DefaultFont
            : _lines.Find(line => line.Language == language && line.Font is not null).Font ?? languageController?.GetFontByLang(language);

    public Font? GetFont(LanguageController? languageController) => languageController?.GetFontByLang(LanguageController.Language);

    /// <summary>Writes the phrase into a label and returns the text.</summary>
    public string InitFrase(LanguageController? languageController, Label? label, params object?[]? arguments)
    {
        if (label is null)
        {
            return "";
        }

        label.Text = GetValue(arguments is { Length: > 0 } ? arguments : null);
        label.Font = GetFont(languageController) ?? label.Font;
        return label.Text;
    }

    /// <summary>The index of a language's first line, or -1.</summary>
    public int GetLanguageId(SystemLanguage language) => _lines.FindIndex(line => line.Language == language);

    public bool HasLanguage(SystemLanguage language) => language == SystemLanguage.English || GetLanguageId(language) >= 0;

    public void AddLanguage(SystemLanguage language, string text)
    {
        if (!HasLanguage(language))
        {
            _lines.Add(new StringValue(text, language));
        }
    }

    public void SetLangValue(SystemLanguage language, string text)
    {
        if (language == SystemLanguage.English)
        {
            DefaultStr = text;
        }
        else if (HasLanguage(language))
        {
            var line = GetLanguageId(language);
            _lines[line] = _lines[line] with { Val = text };
        }
        else
        {
            AddLanguage(language, text);
        }
    }

    public override string ToString() => FraseKey;
}
