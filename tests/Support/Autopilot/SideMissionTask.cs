using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.SideMissions;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Takes any of the side missions that are proposed.</summary>
internal sealed class SideMissionTask(GameDriver game, Random random) : IAutopilotTask
{
    public bool IsDue => game.Service<IViewInfoProvider>().GetCurrentViewName() == nameof(SideMissionSelectionViewMediator);

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.5f);
        for (var steps = random.Next(3); steps > 0; steps--)
        {
            yield return GamepadBot.Tap(PadButton.DirectionRight);
            yield return Wait.RealSeconds(0.1f);
        }

        yield return GamepadBot.Tap(PadButton.South);
    }
}
