using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Tasks;
using Skyline.Ui.Cutscenes;
using Skyline.Ui.Framework.Common.Popups;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud;
using Skyline.Ui.Hud.Battle;
using Skyline.Ui.Shop;
using Skyline.Utilities.Scenes;

namespace Skyline.Missions.Flow.Chain;

/// <summary>Takes the HUD away after a mission of any kind and shows its result screens.</summary>
public sealed class MissionResultsSequence(TaskPump tasks, IWindowProvider windowProvider, IUINavigator navigator, HudWindows hud)
{
    private const float HideBattleScreenDelay = 1f;
    private const float RequestMetaGameDelay = 1.8f;

    /// <summary>Ends on the empty screen, also after an error: the reward is saved by now, and the game has to go on.</summary>
    /// <param name="clear">Takes the mission away under the last screen, since the empty one shows the city.</param>
    public async Task Show(Func<Task> screens, Func<Task>? clear = null)
    {
        try
        {
            hud.Hide([.. hud.Get(HudGroup.Controls), .. hud.Get(HudGroup.Markers)]);
            await tasks.Delay(HideBattleScreenDelay);
            windowProvider.GetScreen<BattleScreenViewModel>().Hide.Execute(null);
            await ResourcesUtility.UnloadUnusedAssets();
            await tasks.Delay(RequestMetaGameDelay);

            // A closing cutscene holds its last picture until the results cover it, but its bars would lie over them.
            windowProvider.GetPopup<CutscenePopupViewModel>(asSingle: true).Hide.Execute(null);
            await screens();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Error("The results of the mission could not be shown", error);
        }

        if (clear is not null)
        {
            // The last screen has closed, and its counter would stand alone over the city meanwhile.
            windowProvider.GetPopup<CashPopupViewModel>(asSingle: true).Hide.Execute(null);
            var clearing = clear();
            while (!clearing.IsCompleted)
            {
                await KeepPicture();
            }

            await clearing;

            // The next mission is built as soon as the city shows, and both in one frame would be felt.
            await KeepPicture();
        }

        // The transition from the empty screen restores the battle popups, whichever screen the results ended on.
        navigator.Show<EmptyScreenViewModel>();
    }

    /// <summary>Waits a frame, which isn't drawn: nothing covers the old place any more, and the player is about to leave it.</summary>
    private Task KeepPicture()
    {
        var runtime = Runtime.Current;
        runtime.Rendering.UndrawnFrame = runtime.Clock.Frame;
        return tasks.NextFrame();
    }
}
