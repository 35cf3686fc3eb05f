using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>The rows of the hero's gadgets, the selected one's details and its upgrades.</summary>
public sealed class GadgetSelectView : ScreenViewBase<GadgetSelectViewModel>
{
    public required GadgetUpgradeView GadgetUpgradeView { get; init; }

    public required GadgetDetailsView GadgetDetailsView { get; init; }

    public required IReadOnlyList<GadgetFamilySelectView> Rows { get; init; }

    protected override void OnBind()
    {
        GadgetUpgradeView.Bind(ViewModel.GadgetUpgradeViewModel);
        GadgetDetailsView.Bind(ViewModel.GadgetDetailsViewModel);
        foreach (var row in Rows)
        {
            row.Bind(new GadgetFamilySelectViewModel(row.GadgetFamilyId));
            ViewModel.GadgetFamilySelectViewModel.Add(row.ViewModel);
        }
    }
}
