using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings.Languages;

/// <summary>A list with one button for each language.</summary>
public sealed class SelectLanguagePanelView : ComponentViewBase<SelectLanguagePanelViewModel>
{
    private readonly Dictionary<SetLanguageButtonViewModel, SetLanguageButtonView> _buttons = [];

    public required SceneObject ListParent { get; init; }

    public void AddLanguage(SetLanguageButtonViewModel model)
    {
        if (!_buttons.ContainsKey(model))
        {
            _buttons.Add(model, (SetLanguageButtonView)ComponentFactory.Build(model, ListParent, useDi: false));
        }
    }

    public void RemoveLanguage(SetLanguageButtonViewModel model)
    {
        if (_buttons.Remove(model, out var button))
        {
            button.Object.Destroy();
        }
    }

    protected override void OnBind()
    {
        foreach (var model in ViewModel.LanguageButtons)
        {
            AddLanguage(model);
        }
    }

    protected override void OnEnabled() => _buttons.FirstOrDefault(static pair => pair.Key.IsSelected.Value).Value?.SelectButton.Focus();
}
