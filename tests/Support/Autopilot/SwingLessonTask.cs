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

    public bool IsDue => _isHolding = IsShown(SwingStunt.HoldHint) || (_isHolding && !IsShown(SwingStunt.ReleaseHint) && !game.HasControl);

    public IEnumerator Play()
    {
        while (true)
        {
            Runtime.Current.Input.Set(PadButton.South, true);
            yield return null;
        }
    }

    private bool IsShown(string hint) =>
        game.Service<ITutorialTargetObjectRegistry>().FindTargetObjects(hint).Any(static prompt => prompt.IsActiveInScene);
}
