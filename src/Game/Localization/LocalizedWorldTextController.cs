using Skyline.Engine.Composition;
using Skyline.Engine.Windows.Elements;

namespace Skyline.Localization;

/// <summary>Keeps a text that stands in the world in the player's language; its font is the language's own.</summary>
public sealed class LocalizedWorldTextController : AbstractLocalizedTextController
{
    private LanguageController? _languageController;
    private Label? _txt;

    public Label? FraseText => _txt ??= Object.Get<Label>();

    [Inject]
    public void Construct(LanguageController? languageController = null) => _languageController = languageController;

    public override void SetText(string text)
    {
        if (Frase is not null && FraseText is { } label)
        {
            label.Text = text;
            SetFont();
        }
    }

    public override void SetFont()
    {
        if (Frase?.GetFont(_languageController) is { } font && FraseText is { } label)
        {
            label.Font = font;
        }
    }
}
