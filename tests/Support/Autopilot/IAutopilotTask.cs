using System.Collections;

namespace Skyline.TestSupport.Autopilot;

/// <summary>How the autopilot deals with one kind of situation: a window, a fight, a way to go.</summary>
internal interface IAutopilotTask
{
    /// <summary>Asked every frame; the task is stopped as soon as this is false.</summary>
    bool IsDue { get; }

    /// <summary>Started again whenever it ends while the task is still due.</summary>
    IEnumerator Play();
}
