using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Localization;

/// <summary>Applies the current language's font to a label that isn't a localized phrase, such as a number.</summary>
public sealed class AutoFontUpdater : Component
{
    private LanguageController _languageController = null!;
    private Label? _text;
    private bool _isSubscribed;

    [Inject]
    public void Construct(LanguageController languageController) => _languageController = languageController;

    /// <summary>A language without a font of its own leaves the label as it is.</summary>
    public void SetFont()
    {
        _text ??= Object.Require<Label>();
        _text.Font = _languageController.Font ?? _text.Font;
    }

    protected override void OnEnabled()
    {
        SetFont();
        if (!_isSubscribed)
        {
            _isSubscribed = true;
            _languageController.SetLanguageEvent += SetFont;
        }
    }

    protected override void OnDestroyed()
    {
        if (_isSubscribed)
        {
            _languageController.SetLanguageEvent -= SetFont;
        }
    }
}
