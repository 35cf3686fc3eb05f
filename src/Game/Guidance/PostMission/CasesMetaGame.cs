using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Cases;

namespace Skyline.Guidance.PostMission;

/// <summary>Lets the player pick cases of cash.</summary>
public sealed class CasesMetaGame(IWindowProvider windowProvider, IUINavigator navigator)
    : ScreenMetaGame<LevelRewardsCasesViewModel>(windowProvider, navigator);
