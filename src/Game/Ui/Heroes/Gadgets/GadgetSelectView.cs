using Skyline.Engine.Scenes;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>The rows of the hero's gadgets, the selected one's details and its upgrades.</summary>
public sealed class GadgetSelectView : ScreenViewBase<GadgetSelectViewModel>
{
    private readonly Dictionary<GadgetFamilySelectViewModel, SceneObject> _rows = [];

    public required GadgetUpgradeView GadgetUpgradeView { get; init; }

    public required GadgetDetailsView GadgetDetailsView { get; init; }

    public required SceneObject RowsParent { get; init; }

    /// <summary>Shown for a hero without gadgets.</summary>
    public required SceneObject EmptyLabel { get; init; }

    public void AddFamily(GadgetFamilySelectViewModel family)
    {
        _rows.Add(family, ((Component)ComponentFactory.Build(family, RowsParent, useDi: true)).Object);
        EmptyLabel.IsActive = false;
    }

    public void RemoveFamily(GadgetFamilySelectViewModel family)
    {
        _rows[family].Destroy();
        _rows.Remove(family);
        EmptyLabel.IsActive = _rows.Count == 0;
    }

    protected override void OnBind()
    {
        GadgetUpgradeView.Bind(ViewModel.GadgetUpgradeViewModel);
        GadgetDetailsView.Bind(ViewModel.GadgetDetailsViewModel);
    }
}
