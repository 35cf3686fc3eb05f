using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui.Typography;
using Skyline.Localization;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Settings.Languages;

/// <summary>The button of one language.</summary>
public sealed class SetLanguageButtonViewModel : ComponentViewModelBase
{
    [DataBinding("LanguageLabel")]
    public IReactiveProperty<string> LanguageLabel { get; } = new ReactiveProperty<string>("");

    [DataBinding("LabelFont")]
    public IReactiveProperty<Font?> LabelFont { get; } = new ReactiveProperty<Font?>();

    [DataBinding("Language")]
    public IReactiveProperty<SystemLanguage> Language { get; } = new ReactiveProperty<SystemLanguage>();

    [DataBinding("IsSelected")]
    public IReactiveProperty<bool> IsSelected { get; } = new ReactiveProperty<bool>();

    public INotifyCommand<SystemLanguage> Select { get; } = new NotifyCommand<SystemLanguage>();
}
