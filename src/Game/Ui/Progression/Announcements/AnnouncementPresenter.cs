using Skyline.Engine.Core.Tasks;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Services;

namespace Skyline.Ui.Progression.Announcements;

/// <summary>Shows a popup that pauses the game, and waits until the player is back from it and from all windows that it led to.</summary>
public sealed class AnnouncementPresenter(IPopupProvider popupProvider, TaskPump tasks, ITimeScaleService timeScaleService)
{
    public Task Show<T>()
        where T : class, IPopupViewModelBase
    {
        popupProvider.Show<T>();

        // Waiting for the progression screen to hide would end too early when it leads on to the hero screen.
        return tasks.Until(() => timeScaleService.RequestedTimeScale > 0f);
    }
}
