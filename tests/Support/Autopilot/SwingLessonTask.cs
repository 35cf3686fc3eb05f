using System.Collections;
using Skyline.Content.Missions.Stunts;
using Skyline.Engine.Core;
using Skyline.Engine.Input;
using Skyline.Guidance;

namespace Skyline.TestSupport.Autopilot;

/// <summary>Does what the prompts of a scripted swing say.</summary>
internal sealed class SwingLessonTask(GameDriver game) : IAutopilotTask
{
    private bool _isHolding;

    public bool IsDue => _isHolding = IsShown(SwingStunt.HoldHint, SwingStunt.LineHint, SwingStunt.HookHint)
        || (_isHolding && !IsShown(SwingStunt.ReleaseHint, SwingStunt.LeaveLineHint, SwingStunt.UnhookHint) && !game.HasControl);

    public IEnumerator Play()
    {
        while (true)
        {
            Runtime.Current.Input.Set(PadButton.South, true);
            yield return null;
        }
    }

    private bool IsShown(params string[] hints) => hints
        .SelectMany(game.Service<ITutorialTargetObjectRegistry>().FindTargetObjects).Any(static prompt => prompt.IsActiveInScene);
}
