using System.Globalization;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Localization;

/// <summary>A label that shows its arguments through a phrase, or else through a format pattern.</summary>
public sealed class UpdatableText(Label? text)
{
    private LanguageController? _languageController;

    public Label? Text { get; } = text;

    /// <summary>Empty shows the first argument as it is.</summary>
    public string Pattern { get; init; } = "";

    public LocalizedFrase? Frase { get; init; }

    [Inject]
    public void Construct(LanguageController languageController) => _languageController = languageController;

    public void Update(params object?[] args)
    {
        if (Text is null)
        {
            return;
        }

        if (Frase is null)
        {
            Text.Text = string.Format(CultureInfo.InvariantCulture, Pattern.Length == 0 ? "{0}" : Pattern, args);
            return;
        }

        Text.Text = Frase.GetValue(args);
        Text.Font = Frase.GetFontByLang(LanguageController.Language, _languageController) ?? Text.Font;
    }
}
