using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Hud.HealthBars;

/// <summary>All health bars that float over the world.</summary>
public sealed class HealthBarSetPopupViewModel : PopupViewModelBase
{
    /// <summary>The player's health is low.</summary>
    [DataBinding("IsDanger")]
    public IReactiveProperty<bool> IsDanger { get; } = new ReactiveProperty<bool>();

    [DataBinding("Unit")]
    public IReactiveCollection<HealthBarViewModel> Units { get; } = new ReactiveCollection<HealthBarViewModel>();
}
