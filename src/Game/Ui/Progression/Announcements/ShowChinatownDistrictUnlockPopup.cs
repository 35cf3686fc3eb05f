using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Campaign;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Announces Chinatown's track at the start of the mission that unlocks it.</summary>
public sealed class ShowChinatownDistrictUnlockPopup(
    ICampaignLevelProvider campaignLevelProvider,
    IDistrictProgressionConfigProvider configProvider,
    ITutorialService tutorialService,
    AnnouncementPresenter announcements) : ITriggerableAction
{
    public int Priority => 0;

    public Task Trigger()
    {
        var isDue = campaignLevelProvider.CurrentLevel == configProvider.Get(DistrictId.Chinatown).CampaignLevelRequiredForUnlock;

        // Not again on a restart: the pause would freeze its fade over the progression screen.
        return isDue && !tutorialService.HasEvent(TutorialEventId.StartChinatownProgressionTutorial)
            ? announcements.Show<UnlockChinatownProgressionViewModel>()
            : Task.CompletedTask;
    }
}
