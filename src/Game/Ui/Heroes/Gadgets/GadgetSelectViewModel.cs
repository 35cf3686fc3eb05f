using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>The hero screen's tab of gadgets.</summary>
public sealed class GadgetSelectViewModel : ScreenViewModelBase
{
    /// <summary>One for each of the view's rows.</summary>
    public List<GadgetFamilySelectViewModel> GadgetFamilySelectViewModel { get; } = [];

    public GadgetDetailsViewModel GadgetDetailsViewModel { get; } = new();

    public GadgetUpgradeViewModel GadgetUpgradeViewModel { get; } = new();
}
