/*
 * Carries out the player's actions on heroes: selecting, levelling up, buying, unlocking and
 * ending loans. Each action loads the state, changes it through the models or the CharacterSet,
 * and saves it as the last change. Obtain and Unlock differ in price and checks but share Buy,
 * which leaves the granting to the content model. The Can methods only read, and the actions don't
 * call them, so a caller should ask them first.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Grants;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Features.Heroes;

/// <inheritdoc cref="ICharacterService"/>
public sealed class CharacterService(
    IGameStateStorage gameStateStorage,
    ICharacterSetFactory characterSetFactory,
    IPriceModel priceModel,
    IResourceModel resourceModel,
    IContentModel contentModel,
    ISignalObserver signalObserver) : ICharacterService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ICharacterSetFactory _characterSetFactory = AssertUtils.Required(characterSetFactory);
    private readonly IPriceModel _priceModel = AssertUtils.Required(priceModel);
    private readonly IResourceModel _resourceModel = AssertUtils.Required(resourceModel);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);
    private readonly ISignalObserver _signalObserver = AssertUtils.Required(signalObserver);

    public bool CanSelect(CharacterId characterId) => Load().Heroes.CanSelectCharacter(characterId);

    public void Select(CharacterId characterId)
    {
        var (game, heroes) = Load();
        heroes.SelectCharacter(characterId);
        Save(game);
    }

    public Character GetSelected() => Load().Heroes.SelectedCharacter!;

    public bool CanLevelUp(CharacterId characterId)
    {
        var (game, heroes) = Load();
        // A hero on loan can't be levelled up, even if the player could pay for it.
        return heroes.FindCharacter(characterId) is { IsOwned: true, CanLevelUp: true } hero
            && _priceModel.CanPayPrice(game.Inventory, hero.LevelUpPrice);
    }

    public void LevelUp(CharacterId characterId)
    {
        var (game, heroes) = Load();
        var hero = heroes.FindCharacter(characterId) is { IsOwned: true } own
            ? own
            : throw new InvalidOperationException($"The character with id {characterId} is not found");

        // The price has to be read before the level changes, as it depends on the level: a hero at
        // level 3 pays for the step to 4, whereas after LevelUp the price would be that of the
        // step to 5.
        _priceModel.PayPrice(game.Inventory, hero.LevelUpPrice);
        hero.LevelUp();
        Save(game);
        // Sent after saving, so listeners find the new level in the storage.
        _signalObserver.Fire(new CharacterUpgradedSignal(hero.Id, hero.Level));
    }

    public bool CanObtain(CharacterId characterId)
    {
        var (game, heroes) = Load();
        // HasCharacter also counts loans, so a lent hero can't be bought this way. For a missing
        // hero, the price of the step from level 0 is the price of the hero.
        return !heroes.HasCharacter(characterId)
            && _priceModel.CanPayPrice(game.Inventory, heroes.FindOrCreateNotObtainedCharacter(characterId).LevelUpPrice);
    }

    public void Obtain(CharacterId characterId)
    {
        var (game, heroes) = Load();
        if (heroes.HasCharacter(characterId))
        {
            throw new InvalidOperationException($"The character with id {characterId} is already exists");
        }

        Buy(game, characterId, heroes.FindOrCreateNotObtainedCharacter(characterId).LevelUpPrice);
    }

    /// <summary>
    /// No required parts means that there is no next hero to unlock, and the answer is false.
    /// </summary>
    public bool CanUnlockNext() =>
        UnlockOf(Load().Game).GetCharacterPartsRequired() is { } parts && CanUnlock(new ResourcePrice([parts]));

    public bool CanUnlock(ResourcePrice unlockPrice) => _priceModel.CanPayPrice(Load().Game.Inventory, unlockPrice);

    public void UnlockNext()
    {
        var parts = UnlockOf(Load().Game).GetCharacterPartsRequired()
            ?? throw new InvalidOperationException("No characters for unlock");
        Unlock(parts.CharacterId, new ResourcePrice([parts]));
    }

    /// <summary>
    /// Unlike Obtain, this doesn't refuse a hero who is already there. If the hero is on loan,
    /// AddCharacter turns the loan into ownership.
    /// </summary>
    public void Unlock(CharacterId characterId, ResourcePrice unlockPrice)
    {
        var (game, heroes) = Load();

        // Fails for a hero that the game doesn't know, before the player has paid for it.
        heroes.FindOrCreateNotObtainedCharacter(characterId);
        Buy(game, characterId, unlockPrice);
    }

    public CharacterParts ApplyUnlockBoost()
    {
        var unlock = UnlockOf(Load().Game);
        var required = unlock.GetCharacterPartsRequired()
            ?? throw new InvalidOperationException("Can't apply unlock boost. No characters to unlock.");

        // BoostPercent is used as a plain factor, not divided by 100. MathF.Round takes halves to
        // the nearest even number: a factor of 0.25 on 50 parts gives 12.5 and so 12, while on 30
        // parts it gives 7.5 and so 8.
        var amount = (int)MathF.Round((float)unlock.BoostPercent * required.Amount);
        var parts = new CharacterParts(required.CharacterId, amount);
        ApplyUnlockBoost(parts);
        return parts;
    }

    public void ApplyUnlockBoost(CharacterParts characterParts)
    {
        var game = Load().Game;
        _resourceModel.AddResource(game.Inventory, characterParts);
        Save(game);
    }

    public void RemoveAllTemporary()
    {
        var (game, heroes) = Load();
        // TemporaryCharacters returns a new list, so removing heroes from the state doesn't
        // disturb the loop. If the selected hero goes, the CharacterSet selects an owned one.
        foreach (var hero in heroes.TemporaryCharacters)
        {
            heroes.RemoveTemporaryCharacter(hero.Id);
        }

        Save(game);
    }

    /// <summary>
    /// Passes only the owned heroes, so one on loan isn't reported as already unlocked.
    /// </summary>
    private static CharacterUnlock UnlockOf(Game game) =>
        new(game.State.CharacterUnlock, game.State.CharacterSet.Characters.Select(hero => hero.Id));

    private (Game Game, CharacterSet Heroes) Load()
    {
        var gameState = _gameStateStorage.Get();
        // Both objects are made from the same state, which is why saving the game also stores what
        // was changed through the heroes.
        return (new Game(gameState), _characterSetFactory.Create(gameState.CharacterSet));
    }

    private void Save(Game game) => _gameStateStorage.Save(game.State);

    private void Buy(Game game, CharacterId characterId, IPrice price)
    {
        // Payment and grant share the one save below, so if granting throws, the payment isn't
        // saved on its own.
        _priceModel.PayPrice(game.Inventory, price);
        _contentModel.ApplyContent(game, new CharacterContent(characterId, level: 1));
        Save(game);
    }
}
