/*
 * Serves the scene tests as a component whose callbacks all go through Tell, which writes them
 * into a story shared by several probes, so that their order can be compared.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Tests.Scenes;

/// <summary>Records its callbacks and can run an action in one of them.</summary>
internal sealed class Probe(string name, List<string> story) : Component
{
    /// <summary>What to do in the callback of that name.</summary>
    public (string Callback, Action<Probe> Do)? Act { get; set; }

    [Inject]
    private void Construct() => Tell("injected");

    protected override void OnCreated() => Tell("created");

    protected override void OnEnabled() => Tell("enabled");

    protected override void OnStarted() => Tell("started");

    protected override void OnStep() => Tell("step");

    protected override void OnFrame() => Tell("frame");

    protected override void OnLateFrame() => Tell("late");

    protected override void OnDisabled() => Tell("disabled");

    protected override void OnDestroyed() => Tell("destroyed");

    private void Tell(string callback)
    {
        story.Add($"{name}.{callback}");
        if (Act is { } act && act.Callback == callback)
        {
            // Cleared before the action runs, so that the action happens once even if it raises
            // the same callback again. The action may also set a new Act for later.
            Act = null;
            act.Do(this);
        }
    }
}
