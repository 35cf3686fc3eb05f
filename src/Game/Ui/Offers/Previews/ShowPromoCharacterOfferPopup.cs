using Skyline.Guidance.Actions;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Offers;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Ui.Offers.Previews;

/// <summary>After a mission, presents the hero that the new campaign level features.</summary>
public sealed class ShowPromoCharacterOfferPopup(IWindowProvider windowProvider, ICampaignLevelProvider campaignLevelProvider)
    : ShowPopupAction<PromoCharacterOfferViewModel>(windowProvider)
{
    protected override void OnBeforeShow(PromoCharacterOfferViewModel viewModel)
    {
        viewModel.CampaignLevel = campaignLevelProvider.CurrentLevel;
        viewModel.OfferShowReason = OfferShowReason.MissionComplete;
    }
}
