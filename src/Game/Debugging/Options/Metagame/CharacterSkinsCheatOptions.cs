/*
 * Locks and unlocks skins through the cheat service, either the one chosen in the picker or all of
 * them. The picker reads the selected hero's skins afresh when the panel opens, and the single
 * buttons do nothing without a choice.
 */
using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Debugging.Options.Metagame;

/// <summary>Gives and takes the selected hero's skins.</summary>
[DebugCategory(Title, Order)]
public sealed class CharacterSkinsCheatOptions(
    DebugPanel panel, IGameStateStorage storage, ICheatService cheats, ICharacterConfiguration heroes) : ICheatOptions
{
    private const string Title = "Character Skins";
    private const int Order = 6;

    /// <summary>
    /// The default skin is left out, so the single buttons can't be aimed at it: a hero with a
    /// default and two other skins gets two choices.
    /// </summary>
    private readonly HeroPicker<CharacterSkinId> _picker = new(
        panel, storage, "Select Skin", new(Title, Order), hero => [.. heroes.GetAllSkins(hero).Except([heroes.GetDefaultSkin(hero)])]);

    [DebugOption("Unlock", 1)]
    public void UnlockCharacterSkin() => _picker.WithChosen(cheats.UnlockCharacterSkin);

    [DebugOption("Lock", 2)]
    public void LockCharacterSkin() => _picker.WithChosen(cheats.LockCharacterSkin);

    [DebugOption("Unlock All", 3)]
    public void UnlockAllCharacterSkins() => cheats.UnlockAllCharacterSkins();

    [DebugOption("Lock All", 4)]
    public void LockAllCharacterSkins() => cheats.LockAllCharacterSkins();
}
