/*
 * Selects the district before showing the screen, because the mediator reads the selection as soon
 * as the screen is shown; Select also triggers the report of where the player came from.
 */
using Skyline.Metagame.Core.Identifiers;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Progression.Screen;

/// <summary>The way into the district progression screen.</summary>
public static class DistrictProgressionNavigation
{
    public static DistrictProgressionViewModel ShowProgression(
        this IUINavigator navigator, IWindowProvider windowProvider, DistrictId districtId, string openedFrom)
    {
        windowProvider.GetScreen<DistrictProgressionViewModel>().Select(districtId, openedFrom);
        return navigator.Show<DistrictProgressionViewModel>();
    }
}
