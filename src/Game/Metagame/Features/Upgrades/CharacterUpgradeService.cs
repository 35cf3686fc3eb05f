using Skyline.Metagame.Features.Heroes;
using Skyline.Services.Reporting;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Metagame.Features.Upgrades;

/// <inheritdoc cref="ICharacterUpgradeService"/>
public sealed class CharacterUpgradeService(ICharacterUnlockProvider characterUnlockProvider, ICharacterService characterService)
    : ICharacterUpgradeService
{
    public event Action<CharacterUpgradeResponse>? OnNextCharacterUnlocked;

    public void UnlockNextCharacter()
    {
        var characterId = characterUnlockProvider.Get().NextCharacter;
        try
        {
            characterService.UnlockNext();
            Analytics.HeroUnlocked(characterId!);
            OnNextCharacterUnlocked?.Invoke(new() { CharacterId = characterId, State = UpgradeState.Success });
        }
        catch (Exception error)
        {
            DevLogs.LogException(error);
            OnNextCharacterUnlocked?.Invoke(
                new() { CharacterId = characterId, State = UpgradeState.Failed, FailCode = UpgradeFailCode.Unexpected });
        }
    }
}
