using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.Results;

namespace Skyline.Guidance.Actions;

/// <summary>Announces how a side mission ended.</summary>
public sealed class ShowSideMissionCompleteScreen(IWindowProvider windowProvider, IUINavigator navigator)
    : ShowScreenAction<MissionCompleteViewModel>(windowProvider, navigator);
