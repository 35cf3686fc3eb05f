using Skyline.Engine.Core.Injection;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Localization;

/// <summary>Keeps a world-space text in the player's language and that language's font.</summary>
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
