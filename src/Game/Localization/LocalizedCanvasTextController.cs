using Skyline.Engine.Core.Injection;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Localization;

/// <summary>Keeps a UI label in the player's language.</summary>
public sealed class LocalizedCanvasTextController : AbstractLocalizedTextController
{
    private LanguageController? _languageController;
    private Label? _txt;

    public Label? FraseText => _txt ??= Object.Get<Label>();

    [Inject]
    public void Construct(LanguageController? languageController = null) => _languageController = languageController;

    public override void SetText(string text)
    {
        if (FraseText is { } label)
        {
            label.Text = text;
            SetFont();
        }
    }

    public override void SetFont()
    {
        if (Frase?.GetFontByLang(LanguageController.Language, _languageController) is { } font && FraseText is { } label)
        {
            label.Font = font;
        }
    }
}
