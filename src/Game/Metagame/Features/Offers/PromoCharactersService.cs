using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Utilities;

namespace Skyline.Metagame.Features.Offers;

/// <inheritdoc cref="IPromoCharactersService"/>
public sealed class PromoCharactersService(
    IGameStateStorage gameStateStorage,
    IOfferService offerService,
    ICharacterProvider characterProvider,
    IGameFeaturesConfiguration gameFeaturesConfiguration,
    IPromoCharactersConfiguration promoCharactersConfiguration,
    IContentModel contentModel) : IPromoCharactersService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly IOfferService _offerService = AssertUtils.Required(offerService);
    private readonly ICharacterProvider _characterProvider = AssertUtils.Required(characterProvider);
    private readonly IGameFeaturesConfiguration _gameFeaturesConfiguration = AssertUtils.Required(gameFeaturesConfiguration);
    private readonly IPromoCharactersConfiguration _promoCharactersConfiguration = AssertUtils.Required(promoCharactersConfiguration);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);

    public bool CanShowOffer(int campaignLevel, OfferShowReason offerShowReason) =>
        _gameFeaturesConfiguration.IsInAppPurchaseEnabled
        && offerShowReason is OfferShowReason.MissionComplete or OfferShowReason.Cheats
        && _promoCharactersConfiguration.HasOffer(campaignLevel);

    public void ShowOffer(int campaignLevel, OfferShowReason offerShowReason)
    {
        if (offerShowReason != OfferShowReason.MissionComplete)
        {
            return;
        }

        var gameState = _gameStateStorage.Get();
        gameState.PromoCharacters.ShowLog.TryAdd(campaignLevel, _promoCharactersConfiguration.GetOfferCharacterId(campaignLevel));
        _gameStateStorage.Save(gameState);
    }

    public OfferId GetOfferId(int campaignLevel) => _promoCharactersConfiguration.GetOfferId(campaignLevel);

    public Character GetOfferCharacter(int campaignLevel) =>
        _characterProvider.Get(_promoCharactersConfiguration.GetOfferCharacterId(campaignLevel));

    public void TryOffer(int campaignLevel)
    {
        var contents = _offerService.GetContent(GetOfferId(campaignLevel)).Select(item => item.Content).ToArray();
        var hero = contents.OfType<CharacterContent>().First();
        var skills = contents.OfType<SkillContent>().Select(skill => new TemporarySkillContent(skill.SkillId, skill.Level));

        var game = new Game(_gameStateStorage.Get());
        _contentModel.ApplyContent(game, new TemporaryCharacterContent(hero.CharacterId, hero.Level));
        _contentModel.ApplyContent(game, skills);
        _gameStateStorage.Save(game.State);
    }
}
