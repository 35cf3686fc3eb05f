using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Core.Services;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Announces the first district's track if the player has not seen that yet.</summary>
public sealed class ShowProgressionUnlockPopup(
    IGameStateStorage gameStateStorage, ITutorialService tutorialService, AnnouncementPresenter announcements) : ITriggerableAction
{
    public int Priority => 9;

    public Task Trigger()
    {
        var state = gameStateStorage.Get();
        if (!state.IsProgressionUnlockShownAfterMigration)
        {
            state.IsProgressionUnlockShownAfterMigration = true;
            gameStateStorage.Save(state);
        }
        else if (!state.IsNeedShowProgressionPopup || tutorialService.HasEvent(TutorialEventId.StartBusinessProgressionTutorial))
        {
            // Every district's first level sets the flag, also long after this popup was seen.
            return Task.CompletedTask;
        }

        return announcements.Show<UnlockBusinessProgressionViewModel>();
    }
}
