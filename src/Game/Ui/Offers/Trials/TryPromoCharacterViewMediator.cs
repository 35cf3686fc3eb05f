using Skyline.Configuration.Assets;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Offers;
using Skyline.Units.Player;
using Skyline.Units.Presets;

namespace Skyline.Ui.Offers.Trials;

/// <summary>Lends the hero that the next campaign level features, and switches to it.</summary>
public sealed class TryPromoCharacterViewMediator(
    IPromoCharactersConfiguration promoConfiguration,
    IPromoCharactersService promoService,
    ICampaignLevelProvider campaignLevelProvider,
    ICharacterService characterService,
    IHeroesSquadService squad,
    IAssetDatabase assetDatabase,
    IUnitsDatabase unitsDatabase,
    TrialServices services) : TrialViewMediator<TryPromoCharacterViewModel>("TryPromoCharacter", services)
{
    private int OfferLevel => campaignLevelProvider.CurrentLevel + 1;

    private Character OfferCharacter => promoService.GetOfferCharacter(OfferLevel);

    protected override bool CanShow() => promoConfiguration.HasOffer(OfferLevel) && !OfferCharacter.IsObtained;

    protected override void Fill()
    {
        ViewModel.CurrentCharacterImage.Value = assetDatabase.GetSprite(characterService.GetSelected().CurrentSkin!.LevelRewardIconId);
        ViewModel.PromoCharacterImage.Value = assetDatabase.GetSprite(OfferCharacter.CurrentSkin!.LevelRewardIconId);
        ViewModel.PromoCharacterName.Value = unitsDatabase.Get(new UnitId(OfferCharacter.Id)).Name;
    }

    protected override void Grant()
    {
        promoService.TryOffer(OfferLevel);
        squad.TryAddMember(OfferCharacter.Id);
        squad.TrySelectMember(OfferCharacter.Id);
    }
}
