using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Ui.Framework.Windows;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Confirms whatever has the focus on the screens after a mission: the free case, hiring, the way on.</summary>
internal sealed class RewardScreensTask(GameDriver game) : IAutopilotTask
{
    public bool IsDue =>
        game.Service<IViewInfoProvider>().GetCurrentViewName()?.StartsWith("LevelRewards", StringComparison.Ordinal) == true;

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.3f);
        yield return GamepadBot.Tap(PadButton.South);
    }
}
