using Skyline.Engine.Core.Injection;

namespace Skyline.Guidance.Tutorials.Conditions;

/// <summary>Holds when at least one of its conditions does.</summary>
public sealed class OrCondition(params ITutorialCondition[] conditions) : ITutorialCondition
{
    public bool Check(Container container)
    {
        foreach (var condition in conditions)
        {
            if (condition.Check(container))
            {
                return true;
            }
        }

        return false;
    }
}
