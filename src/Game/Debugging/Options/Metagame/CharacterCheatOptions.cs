/*
 * Grants heroes that the player doesn't own yet and holds the switch for unlimited power attacks,
 * which other code reads through IAttackPowerCheatOptions. Both unlock buttons go through Unlock
 * and differ only in the filter that they pass. Services are resolved at the press of a button,
 * not in the constructor.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Debugging.Options.Metagame;

/// <summary>Gives heroes, and finishers for free.</summary>
/// <param name="container">Asked late: the configuration that reads this class is among the services that it needs.</param>
[DebugCategory("Characters", 4)]
public sealed class CharacterCheatOptions(Container container) : ICheatOptions, IAttackPowerCheatOptions
{
    [DebugOption("Unlimited Power Attack")]
    public bool UnlimitedPowerAttack { get; set; }

    [DebugOption("Select Character", 2)]
    public CheatOptions.CharacterCheatId SelectCharacter { get; set; }

    [DebugOption("Unlock All", 1)]
    public void UnlockAllCharacters() => Unlock(static _ => true);

    [DebugOption("Unlock Character", 3)]
    public void UnlockCharacter() => Unlock(id => id == new CharacterId($"{SelectCharacter}"));

    private void Unlock(Func<CharacterId, bool> isWanted)
    {
        var owned = container.Resolve<IGameStateStorage>().Get().CharacterSet.Characters.Select(static hero => hero.Id);
        // All configured heroes, narrowed by the filter, less those owned. If Velkar is selected
        // and already owned, the list is empty and nothing is applied. ToList fixes the result
        // before the grant changes the owned set.
        var missing = container.Resolve<ICharacterConfiguration>().GetAllCharacters().Where(isWanted).Except(owned).ToList();
        if (missing.Count > 0)
        {
            container.Resolve<ICheatService>().ApplyContent(missing.Select(static id => new CharacterContent(id, 1)));
        }
    }
}
