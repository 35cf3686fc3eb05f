using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.HeroUnlock;

namespace Skyline.Guidance.Actions;

/// <summary>Shows the progress toward the next hero, if there is any.</summary>
public sealed class ShowHeroUnlockScreen(IWindowProvider windowProvider, IUINavigator navigator)
    : ShowScreenAction<LevelRewardsHeroUnlockViewModel>(windowProvider, navigator);
