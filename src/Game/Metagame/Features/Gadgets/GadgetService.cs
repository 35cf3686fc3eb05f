using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Utilities;
using Skyline.Utilities.Signals;

namespace Skyline.Metagame.Features.Gadgets;

/// <inheritdoc cref="IGadgetService"/>
public sealed class GadgetService(
    IGameStateStorage gameStateStorage,
    ICharacterProvider characterProvider,
    ISignalObserver signalObserver,
    IContentModel contentModel) : IGadgetService
{
    private readonly IGameStateStorage _gameStateStorage = AssertUtils.Required(gameStateStorage);
    private readonly ICharacterProvider _characterProvider = AssertUtils.Required(characterProvider);
    private readonly ISignalObserver _signalObserver = AssertUtils.Required(signalObserver);
    private readonly IContentModel _contentModel = AssertUtils.Required(contentModel);

    public bool IsGadgetObtained(GadgetId gadgetId) => GadgetsWith(gadgetId)?.HasGadget(gadgetId) ?? false;

    public void AddGadget(GadgetId gadgetId)
    {
        var game = new Game(_gameStateStorage.Get());
        _contentModel.ApplyContent(game, new GadgetContent(gadgetId));
        _gameStateStorage.Save(game.State);
    }

    public void ForceEquipGadget(GadgetId gadgetId)
    {
        if (GadgetsWith(gadgetId) is not { } gadgets)
        {
            return;
        }

        if (gadgets.FindGadget(gadgetId) is { } gadget && gadgets.TryUnequipGadget(gadget.FamilyId, out var unequippedGadgetId))
        {
            _signalObserver.Fire(new GadgetUnequippedSignal(unequippedGadgetId));
        }

        gadgets.EquipGadget(gadgetId);
        Save();
        _signalObserver.Fire(new GadgetEquippedSignal(gadgetId));
    }

    public void UnequipGadget(GadgetId gadgetId)
    {
        if (GadgetsWith(gadgetId) is not { } gadgets)
        {
            return;
        }

        gadgets.UnequipGadget(gadgetId);
        Save();
        _signalObserver.Fire(new GadgetUnequippedSignal(gadgetId));
    }

    public IReadOnlyList<Gadget> GetGadgets(CharacterId characterId) => _characterProvider.Get(characterId).GadgetSet.Gadgets;

    /// <summary>The gadgets of the hero to whom this one belongs, if the player has the hero.</summary>
    private GadgetSet? GadgetsWith(GadgetId gadgetId) => _characterProvider.Find(gadgetId)?.GadgetSet;

    private void Save() => _gameStateStorage.Save(_gameStateStorage.Get());
}
