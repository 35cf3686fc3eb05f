using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings.Languages;

/// <summary>The languages that the player can choose from.</summary>
public sealed class SelectLanguagePanelViewModel : ComponentViewModelBase
{
    [DataBinding("Language")]
    public IReactiveCollection<SetLanguageButtonViewModel> LanguageButtons { get; } = new ReactiveCollection<SetLanguageButtonViewModel>();
}
