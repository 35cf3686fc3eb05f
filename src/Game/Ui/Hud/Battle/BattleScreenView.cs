using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Gifts;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Squad;

namespace Skyline.Ui.Hud.Battle;

/// <summary>The battle screen's panels and menu buttons.</summary>
public sealed class BattleScreenView : ScreenViewBase<BattleScreenViewModel>
{
    public required PlayerHealthBarView PlayerHealthBarView { get; init; }

    public required HitsDamageView HitsDamageView { get; init; }

    public required HeroSquadView HeroSquadView { get; init; }

    public required ProgressionButtonView ProgressionButtonView { get; init; }

    public required MainScreenSubscriptionRewardView SubscriptionRewardView { get; init; }

    public required Button SettingsBtn { get; init; }

    public required Button SkillsBtn { get; init; }

    public required Button CashShopBtn { get; init; }

    public required Button DailyRewardsBtn { get; init; }

    public required Button ProgressionBtn { get; init; }

    protected override void OnBind()
    {
        PlayerHealthBarView.Bind(ViewModel.PlayerHealthBarViewModel);
        HitsDamageView.Bind(ViewModel.HitsDamageViewModel);
        HeroSquadView.Bind(ViewModel.HeroSquadViewModel);
        ProgressionButtonView.Bind(ViewModel.ProgressionButtonViewModel);
        SubscriptionRewardView.Bind(ViewModel.SubscriptionRewardViewModel);
    }

    protected override void OnStarted()
    {
        Connect(SettingsBtn, ViewModel.OpenSettings);
        Connect(SkillsBtn, ViewModel.OpenSkills);
        Connect(CashShopBtn, ViewModel.OpenCashShop);
        Connect(DailyRewardsBtn, ViewModel.OpenDailyRewards);
        Connect(ProgressionBtn, ViewModel.Progressions);
    }

    /// <summary>A button that leads nowhere is hidden with its parent; its own object belongs to its view, if it has one.</summary>
    private static void Connect(Button button, IActionCommand command)
    {
        button.Clicked += command.Execute;
        button.Object.Parent!.IsActive = command.HasListeners;
    }
}
