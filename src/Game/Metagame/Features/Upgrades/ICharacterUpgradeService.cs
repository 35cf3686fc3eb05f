namespace Skyline.Metagame.Features.Upgrades;

/// <summary>Unlocks the next hero and tells everybody how it went; it never fails itself.</summary>
public interface ICharacterUpgradeService
{
    event Action<CharacterUpgradeResponse>? OnNextCharacterUnlocked;

    void UnlockNextCharacter();
}
