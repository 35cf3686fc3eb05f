using Skyline.Engine.Core.Reactive;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>The hero screen's tab of gadgets.</summary>
public sealed class GadgetSelectViewModel : ScreenViewModelBase
{
    /// <summary>One row for each family of which the hero owns a gadget.</summary>
    [DataBinding("Family")]
    public IReactiveCollection<GadgetFamilySelectViewModel> GadgetFamilySelectViewModel { get; } =
        new ReactiveCollection<GadgetFamilySelectViewModel>();

    public GadgetDetailsViewModel GadgetDetailsViewModel { get; } = new();

    public GadgetUpgradeViewModel GadgetUpgradeViewModel { get; } = new();
}
