using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Results;

namespace Skyline.Guidance.Actions;

/// <summary>Announces how a campaign mission ended.</summary>
public sealed class ShowMissionCompleteScreen(IWindowProvider windowProvider, IUINavigator navigator)
    : ShowScreenAction<MissionCompleteViewModel>(windowProvider, navigator);
