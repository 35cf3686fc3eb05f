using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.SkillChoice;

namespace Skyline.Guidance.PostMission;

/// <summary>Offers skills for the mission's cash.</summary>
public sealed class BuySkillsMetaGame(IWindowProvider windowProvider, IUINavigator navigator)
    : ScreenMetaGame<LevelRewardsSkillsViewModel>(windowProvider, navigator, hidesFirst: true);
