using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>The selected gadget's upgrades.</summary>
public sealed class GadgetUpgradeViewModel : ScreenViewModelBase
{
    public SkillTreeViewModel SkillTreeViewModel { get; } = new();
}
