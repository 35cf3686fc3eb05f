using Skyline.Engine.Core.Injection;

namespace Skyline.Guidance.Tutorials.Actions;

/// <summary>Runs lists of actions.</summary>
public static class TutorialActionExtensions
{
    public static void ExecuteAll(this IReadOnlyList<ITutorialAction> actions, Container container)
    {
        foreach (var action in actions)
        {
            action.Execute(container);
        }
    }
}
