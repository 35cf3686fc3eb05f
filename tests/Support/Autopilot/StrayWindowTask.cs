using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Input;
using Skyline.Presentation.Input;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Backs out of a pausing window that a press too many has opened, such as the shop.</summary>
internal sealed class StrayWindowTask(GameDriver game) : IAutopilotTask
{
    public bool IsDue => Runtime.Current.Clock.TimeScale == 0f && !game.Service<IInputFocus>().IsPlaying;

    public IEnumerator Play()
    {
        yield return Wait.RealSeconds(5f);
        yield return GamepadBot.Tap(PadButton.East);
    }
}
