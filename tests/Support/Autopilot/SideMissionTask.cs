using System.Collections;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.SideMissions;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Takes the first side mission that is proposed.</summary>
internal sealed class SideMissionTask(GameDriver game) : IAutopilotTask
{
    public bool IsDue => game.Service<IViewInfoProvider>().GetCurrentViewName() == nameof(SideMissionSelectionViewMediator);

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(0.5f);
        yield return GamepadBot.Tap(PadButton.South);
    }
}
