using Skyline.Engine.Ui.Controls;
using Skyline.Ui.Framework.Common.Items;

namespace Skyline.Ui.Offers.Trials;

/// <summary>The base of trials' popups.</summary>
public abstract class TrialView<T> : OfferView<T>
    where T : TrialViewModel
{
    public required Button WatchButton { get; init; }

    public required ProcessingButtonView WatchAdProcessingButton { get; init; }

    protected override void OnBind()
    {
        base.OnBind();
        WatchAdProcessingButton.Bind(ViewModel.WatchAdButton);
        WatchButton.Clicked += ViewModel.WatchAd.Execute;
    }
}
