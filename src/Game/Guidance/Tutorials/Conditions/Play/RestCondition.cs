using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Guidance.Tutorials.Actions;

namespace Skyline.Guidance.Tutorials.Conditions.Play;

/// <summary>Fails for so many real seconds after it was executed, as an action, for a cause: what was ignored isn't repeated at once.</summary>
public sealed class RestCondition(float seconds, ITutorialCondition cause) : ITutorialCondition, ITutorialAction
{
    private double _end;

    public bool Check(Container container) => container.Resolve<Runtime>().Clock.RealTime >= _end;

    public void Execute(Container container)
    {
        if (cause.Check(container))
        {
            _end = container.Resolve<Runtime>().Clock.RealTime + seconds;
        }
    }
}
