using Skyline.Ui.Framework.Common.Items;
using Skyline.Ui.Framework.ViewBinding;

namespace Skyline.Ui.Offers.Trials;

/// <summary>An offer to try something for one mission in return for a bulletin.</summary>
public abstract class TrialViewModel : OfferViewModel
{
    public ProcessingButtonViewModel WatchAdButton { get; } = new();

    public IActionCommand WatchAd { get; } = new ActionCommand();
}
