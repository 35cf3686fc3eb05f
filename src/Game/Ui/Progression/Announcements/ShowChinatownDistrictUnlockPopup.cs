using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Announces Chinatown's track once, at the start of the mission that unlocks it.</summary>
public sealed class ShowChinatownDistrictUnlockPopup(
    ICampaignLevelProvider campaignLevelProvider,
    IDistrictProgressionConfigProvider configProvider,
    IGameStateStorage gameStateStorage,
    AnnouncementPresenter announcements) : ITriggerableAction
{
    public int Priority => 0;

    public Task Trigger()
    {
        var state = gameStateStorage.Get();
        var chinatown = state.DistrictSet.Districts.Find(static district => district.DistrictId == DistrictId.Chinatown)!;
        if (chinatown.IsTrackAnnounced
            || campaignLevelProvider.CurrentLevel != configProvider.Get(DistrictId.Chinatown).CampaignLevelRequiredForUnlock)
        {
            return Task.CompletedTask;
        }

        chinatown.IsTrackAnnounced = true;
        gameStateStorage.Save(state);
        return announcements.Show<UnlockChinatownProgressionViewModel>();
    }
}
