using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Features.Skins;

/// <inheritdoc cref="ICharacterSkinService"/>
public sealed class CharacterSkinService(
    IGameStateStorage gameStateStorage,
    ICharacterSkinUnlockerSetProvider characterSkinUnlockerSetProvider,
    ICharacterProvider characterProvider,
    IPriceModel priceModel,
    IContentModel contentModel,
    ISignalObserver signalObserver) : ICharacterSkinService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ICharacterSkinUnlockerSetProvider _unlockerSetProvider = AssertUtils.Required(characterSkinUnlockerSetProvider);
    private readonly ICharacterProvider _characterProvider = AssertUtils.Required(characterProvider);
    private readonly IPriceModel _priceModel = AssertUtils.Required(priceModel);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);
    private readonly ISignalObserver _signalObserver = AssertUtils.Required(signalObserver);

    public bool CanSelectSkin(CharacterSkinId characterSkinId) =>
        _characterProvider.Find(characterSkinId)?.SkinSet.CanSelectSkin(characterSkinId) ?? false;

    public void SelectSkin(CharacterSkinId characterSkinId)
    {
        var hero = _characterProvider.Find(characterSkinId)
            ?? throw new InvalidOperationException($"Can't get character for skin {characterSkinId}");

        hero.SkinSet.SelectSkin(characterSkinId);
        _gameStateStorage.Save(_gameStateStorage.Get());
        _signalObserver.Fire(new CharacterSkinSelectedSignal(characterSkinId));
    }

    public bool CanObtainSkin(CharacterSkinId characterSkinId) => FindObtainable(characterSkinId) is not null;

    public void ObtainSkin(CharacterSkinId characterSkinId)
    {
        var skin = FindObtainable(characterSkinId)
            ?? throw new InvalidOperationException($"The character's skin {characterSkinId} can't be obtained.");

        var game = new Game(_gameStateStorage.Get());
        _priceModel.PayPrice(game.Inventory, skin.Price);
        _contentModel.ApplyContent(game, new CharacterSkinContent(characterSkinId));
        _gameStateStorage.Save(game.State);
    }

    public void RefreshSkinUnlockers()
    {
        _unlockerSetProvider.Get().Refresh();
        _gameStateStorage.Save(_gameStateStorage.Get());
    }

    private CharacterSkin? FindObtainable(CharacterSkinId characterSkinId)
    {
        return _characterProvider.Find(characterSkinId) is { IsOwned: true } hero
            && hero.GetNotObtainedSkins().FirstOrDefault(skin => skin.Id == characterSkinId) is { } skin
            && _unlockerSetProvider.Get().FindUnlocker(characterSkinId) is { CanUnlock: true }
            && _priceModel.CanPayPrice(new Inventory(_gameStateStorage.Get().Inventory), skin.Price)
                ? skin
                : null;
    }
}
