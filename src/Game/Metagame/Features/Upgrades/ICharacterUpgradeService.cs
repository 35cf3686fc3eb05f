namespace Skyline.Metagame.Features.Upgrades;

/// <summary>Unlocks the next hero and publishes the result; never throws.</summary>
public interface ICharacterUpgradeService
{
    event Action<CharacterUpgradeResponse>? OnNextCharacterUnlocked;

    void UnlockNextCharacter();
}
