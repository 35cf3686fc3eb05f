using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Metagame.Features.Heroes;

/// <summary>Carries out what the player decides about heroes, and saves it.</summary>
public interface ICharacterService
{
    bool CanSelect(CharacterId characterId);

    void Select(CharacterId characterId);

    Character GetSelected();

    bool CanLevelUp(CharacterId characterId);

    void LevelUp(CharacterId characterId);

    /// <summary>Whether the player lacks the hero and can buy it.</summary>
    bool CanObtain(CharacterId characterId);

    void Obtain(CharacterId characterId);

    bool CanUnlockNext();

    bool CanUnlock(ResourcePrice unlockPrice);

    /// <summary>Unlocks the next hero of the sequence for its parts.</summary>
    void UnlockNext();

    void Unlock(CharacterId characterId, ResourcePrice unlockPrice);

    /// <summary>Gives a share of the parts that the next hero takes.</summary>
    CharacterParts ApplyUnlockBoost();

    void ApplyUnlockBoost(CharacterParts characterParts);

    /// <summary>Ends the loan of every hero.</summary>
    void RemoveAllTemporary();
}
