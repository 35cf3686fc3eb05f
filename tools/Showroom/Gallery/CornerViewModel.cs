using Skyline.Engine.Core.Reactive;
using Skyline.Localization;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Showroom.Gallery;

/// <summary>The gallery's current language.</summary>
internal sealed class CornerViewModel : PopupViewModelBase
{
    [DataBinding("Language")]
    public IReactiveProperty<SystemLanguage> Language { get; } = new ReactiveProperty<SystemLanguage>(default);

    public INotifyCommand<SystemLanguage> ChooseLanguage { get; } = new NotifyCommand<SystemLanguage>();
}
