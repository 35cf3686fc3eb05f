using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Offers;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Presets;

namespace Skyline.Ui.Offers.Previews;

/// <summary>Presents the featured hero of a campaign level, unless the player has it by then.</summary>
public sealed class PromoCharacterOfferViewMediator(
    IWindowModelsFactory windowModelsFactory,
    IAssetDatabase assetDatabase,
    IPromoCharactersService promoService,
    IUnitsDatabase unitsDatabase,
    IGameStateStorage gameStateStorage,
    IViewNavigationTrackingService tracking) : OfferViewMediator<PromoCharacterOfferViewModel>(windowModelsFactory, tracking)
{
    private Character Hero => promoService.GetOfferCharacter(ViewModel.CampaignLevel);

    /// <summary>A hero on loan does not count: its loan lasts until the next mission.</summary>
    private bool IsOwned => gameStateStorage.Get().CharacterSet.Characters.Exists(hero => hero.Id == Hero.Id);

    protected override bool CanShow() => promoService.CanShowOffer(ViewModel.CampaignLevel, ViewModel.OfferShowReason)
        && (ViewModel.OfferShowReason == OfferShowReason.Cheats || !IsOwned);

    protected override void OnShown()
    {
        ViewModel.HeroSprite.Value = assetDatabase.GetSprite(Hero.CurrentSkin!.PromoCharacterIconId);
        ViewModel.HeroName.Value = unitsDatabase.Get(new UnitId(Hero.Id)).Name;
        promoService.ShowOffer(ViewModel.CampaignLevel, ViewModel.OfferShowReason);
    }
}
