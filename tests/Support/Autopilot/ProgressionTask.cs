using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Progression.Announcements;
using Skyline.Ui.Progression.LevelUp;
using Skyline.Ui.Progression.Rewards;
using Skyline.Ui.Progression.Screen;
using Skyline.Ui.Unlocks;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Takes the way on in each progression window and goes back to play, leaving the track's rewards where they are.</summary>
internal sealed class ProgressionTask(GameDriver game) : IAutopilotTask
{
    private const string Track = nameof(DistrictProgressionViewMediator);

    private static readonly string[] Windows =
    [
        Track,
        nameof(DistrictProgressionCollectRewardViewMediator),
        nameof(DistrictProgressionLevelUpViewMediator),
        nameof(UnlockBusinessProgressionViewMediator),
        nameof(UnlockChinatownProgressionViewMediator),
        nameof(UnlockSkinViewMediator),
    ];

    public bool IsDue => Windows.Contains(Window);

    private string Window => game.Service<IViewInfoProvider>().GetCurrentViewName();

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.5);
        if (Window == nameof(DistrictProgressionLevelUpViewMediator))
        {
            // A stick that was held when the screen opened may have moved the focus up to a candidate skill.
            yield return GamepadBot.Tap(PadButton.DirectionDown);
        }

        yield return GamepadBot.Tap(Window == Track ? PadButton.East : PadButton.South);
    }
}
