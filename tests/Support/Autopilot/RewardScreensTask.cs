using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Rewards.SkillChoice;

namespace Skyline.TestSupport.Autopilot;

/// <summary>
/// Confirms whatever has the focus on the screens after a mission: the free case, hiring. Where skills are for sale and bulletins to be
/// watched it only goes on.
/// </summary>
internal sealed class RewardScreensTask(GameDriver game) : IAutopilotTask
{
    public bool IsDue => Window?.StartsWith("LevelRewards", StringComparison.Ordinal) == true;

    private string? Window => game.Service<IViewInfoProvider>().GetCurrentViewName();

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.3f);
        yield return GamepadBot.Tap(Window == nameof(LevelRewardsSkillsViewMediator) ? PadButton.East : PadButton.South);
    }
}
