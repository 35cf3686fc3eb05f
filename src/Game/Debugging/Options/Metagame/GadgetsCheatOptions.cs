/*
 * Grants the gadget chosen in the picker and equips it in the same step. The picker lists the
 * selected hero's gadgets when the panel opens, and without a choice the button does nothing.
 */
using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Debugging.Options.Metagame;

/// <summary>Gives and equips the selected hero's gadgets.</summary>
[DebugCategory(Title, Order)]
public sealed class GadgetsCheatOptions(
    DebugPanel panel, IGameStateStorage storage, ICheatService cheats, IConfigProviderService configProvider) : ICheatOptions
{
    private const string Title = "Gadgets";
    private const int Order = 9;

    /// <summary>
    /// The filter runs over the whole gadget set at each opening; a hero without gadgets gets an
    /// empty list.
    /// </summary>
    private readonly HeroPicker<GadgetId> _picker = new(
        panel, storage, "Select Gadget", new(Title, Order),
        hero => [.. configProvider.Get<GameConfig>()!.GadgetSet.Where(gadget => gadget.CharacterId == hero).Select(gadget => gadget.Id)]);

    [DebugOption("Equip", 1)]
    public void UnlockGadget() => _picker.WithChosen(id => cheats.ApplyContent(new GadgetContent(id) { EquipImmediately = true }));
}
