using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Campaign;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Announces Chinatown's track at every start of the mission that unlocks it.</summary>
public sealed class ShowChinatownDistrictUnlockPopup(
    ICampaignLevelProvider campaignLevelProvider,
    IDistrictProgressionConfigProvider configProvider,
    AnnouncementPresenter announcements) : ITriggerableAction
{
    public int Priority => 0;

    public Task Trigger() =>
        campaignLevelProvider.CurrentLevel == configProvider.Get(DistrictId.Chinatown).CampaignLevelRequiredForUnlock
            ? announcements.Show<UnlockChinatownProgressionViewModel>()
            : Task.CompletedTask;
}
