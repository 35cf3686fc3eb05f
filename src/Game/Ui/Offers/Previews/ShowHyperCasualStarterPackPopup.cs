using Skyline.Guidance.Actions;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Offers.Previews;

/// <summary>After a mission, presents the starter pack.</summary>
public sealed class ShowHyperCasualStarterPackPopup(IWindowProvider windowProvider)
    : ShowPopupAction<StarterPackHyperCasualViewModel>(windowProvider);
