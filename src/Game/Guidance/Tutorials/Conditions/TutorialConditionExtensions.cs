using Skyline.Engine.Core.Injection;

namespace Skyline.Guidance.Tutorials.Conditions;

/// <summary>Checks lists of conditions.</summary>
public static class TutorialConditionExtensions
{
    /// <summary>Stops at the first that fails; an empty list holds.</summary>
    public static bool AllHold(this IReadOnlyList<ITutorialCondition> conditions, Container container)
    {
        for (var i = 0; i < conditions.Count; i++)
        {
            if (!conditions[i].Check(container))
            {
                return false;
            }
        }

        return true;
    }
}
