using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Services.Reporting;

/// <summary>Tells analytics how far a gadget is upgraded.</summary>
public sealed class GadgetsAnalyticProvider(IGameStateStorage gameStateStorage)
{
    /// <summary>For a gadget that an obtained hero has.</summary>
    public int OpenedGadgetUpgradeAmount(CharacterId characterId, GadgetId gadgetId) => gameStateStorage.IsStateExists
        ? gameStateStorage.Get().CharacterSet.Characters.First(hero => hero.Id == characterId)
            .GadgetSet.Gadgets.First(gadget => gadget.Id == gadgetId).Skills.Count
        : 0;
}
