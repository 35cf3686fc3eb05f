using Skyline.Engine.Core;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Common.Progress;
using Skyline.Ui.Heroes.Skills;

namespace Skyline.Ui.Heroes.Gadgets;

/// <summary>Describes the selected gadget and offers to equip and to upgrade it.</summary>
public sealed class GadgetDetailsView : SkillSheetView<GadgetDetailsViewModel>
{
    public required Button EquipButton { get; init; }

    public required Button UnequipButton { get; init; }

    public required Button UpgradeButton { get; init; }

    public required DotProgressView UpgradeProgress { get; init; }

    public bool IsGadgetEquip
    {
        set
        {
            var (shown, hidden) = value ? (UnequipButton, EquipButton) : (EquipButton, UnequipButton);
            var hadFocus = hidden.IsRunning && Runtime.Ui.Focus == hidden;
            shown.Object.IsActive = true;
            hidden.Object.IsActive = false;
            if (hadFocus)
            {
                shown.Focus();
            }
        }
    }

    public void TakeFocus() => (EquipButton.IsRunning ? EquipButton : UnequipButton).Focus();

    protected override void OnBind()
    {
        UpgradeProgress.Bind(ViewModel.UpgradeProgress);
        Disposables.Add(ViewModel.ComboViewModels.Subscribe(ShowCombo));
        Disposables.Add(ViewModel.UpgradeProgress.MaxValue.Subscribe(upgrades => UpgradeButton.Object.IsActive = upgrades > 0));
        EquipButton.Clicked += () => ViewModel.Equip.Execute(ViewModel.GadgetId);
        UnequipButton.Clicked += () => ViewModel.Unequip.Execute(ViewModel.GadgetId);
        UpgradeButton.Clicked += () => ViewModel.Upgrade.Execute(ViewModel.GadgetId);
    }
}
