using Skyline.Guidance.Actions;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Shows the new-feature popup once per saved game.</summary>
public sealed class ShowNewFeatureUpdatePopup(IGameStateStorage gameStateStorage, AnnouncementPresenter announcements) : ITriggerableAction
{
    public int Priority => 9;

    public Task Trigger()
    {
        var state = gameStateStorage.Get();
        if (state.IsNewFeatureScreenShown)
        {
            return Task.CompletedTask;
        }

        state.IsNewFeatureScreenShown = true;
        gameStateStorage.Save(state);
        return announcements.Show<NewFeatureUpdatePopupViewModel>();
    }
}
