using Skyline.Ui.Framework.ViewBinding;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Gifts;
using Skyline.Ui.Hud.Combo;
using Skyline.Ui.Hud.HealthBars;
using Skyline.Ui.Hud.Squad;

namespace Skyline.Ui.Hud.Battle;

/// <summary>The screen shown during play, and the hub from which the other windows are opened.</summary>
public sealed class BattleScreenViewModel : ScreenViewModelBase
{
    public PlayerHealthBarViewModel PlayerHealthBarViewModel { get; } = new();

    public HitsDamageViewModel HitsDamageViewModel { get; } = new();

    public HeroSquadViewModel HeroSquadViewModel { get; } = new();

    public ProgressionButtonViewModel ProgressionButtonViewModel { get; } = new();

    public MainScreenSubscriptionRewardViewModel SubscriptionRewardViewModel { get; } = new();

    public IActionCommand OpenSettings { get; } = new ActionCommand();

    public IActionCommand OpenSkills { get; } = new ActionCommand();

    public IActionCommand OpenCashShop { get; } = new ActionCommand();

    public IActionCommand OpenDailyRewards { get; } = new ActionCommand();

    public IActionCommand Progressions { get; } = new ActionCommand();
}
