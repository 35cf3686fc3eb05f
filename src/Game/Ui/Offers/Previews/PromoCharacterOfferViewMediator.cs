using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Offers;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Heroes;
using Skyline.Units.Presets;

namespace Skyline.Ui.Offers.Previews;

/// <summary>Presents the featured hero of a campaign level, unless the player has it by then.</summary>
public sealed class PromoCharacterOfferViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IAssetDatabase assetDatabase,
    IPromoCharactersService promoService,
    IUnitsDatabase unitsDatabase,
    HeroRewardFinder heroRewards,
    IViewNavigationTrackingService tracking) : OfferViewMediator<PromoCharacterOfferViewModel>(windowModelsFactory, tracking)
{
    private Character Hero => promoService.GetOfferCharacter(ViewModel.CampaignLevel);

    protected override bool CanShow() => promoService.CanShowOffer(ViewModel.CampaignLevel, ViewModel.OfferShowReason)
        && (ViewModel.OfferShowReason == OfferShowReason.Cheats || !Hero.IsOwned);

    protected override void OnShown()
    {
        ViewModel.HeroSprite.Value = assetDatabase.GetSprite(Hero.CurrentSkin!.PromoCharacterIconId);
        ViewModel.HeroName.Value = unitsDatabase.Get(new UnitId(Hero.Id)).Name;
        ViewModel.IsTrackReward.Value = heroRewards.Find(Hero.Id) is not null;
        promoService.ShowOffer(ViewModel.CampaignLevel, ViewModel.OfferShowReason);
    }
}
