using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Grants;

namespace Skyline.Metagame.Features.Heroes;

/// <inheritdoc cref="ICharacterUnlockPartsApplier"/>
public sealed class CharacterUnlockPartsApplier(
    ICharacterUnlockProvider characterUnlockProvider,
    IContentModel contentModel,
    IGameStateStorage gameStateStorage,
    ICampaignProgressProvider campaignProgressProvider) : ICharacterUnlockPartsApplier
{
    public void ApplyUnlockParts()
    {
        if (GetCurrentCharacterParts() is not { } parts)
        {
            return;
        }

        var game = new Game(gameStateStorage.Get());
        contentModel.ApplyContent(game, new ResourceContent(parts));
        gameStateStorage.Save(game.State);
    }

    public CharacterParts? GetCurrentCharacterParts() =>
        characterUnlockProvider.Get().GetCampaignReward(campaignProgressProvider.Get().LevelsCompleted);
}
