using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>Holds the selected gadget's skill tree.</summary>
public sealed class GadgetUpgradeView : ScreenViewBase<GadgetUpgradeViewModel>
{
    public required SkillTreeView GadgetSkillTreeView { get; init; }

    protected override void OnBind() => GadgetSkillTreeView.Bind(ViewModel.SkillTreeViewModel);
}
