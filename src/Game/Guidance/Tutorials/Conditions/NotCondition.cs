using Skyline.Engine.Core.Injection;

namespace Skyline.Guidance.Tutorials.Conditions;

/// <summary>Holds when its condition does not.</summary>
public sealed class NotCondition(ITutorialCondition condition) : ITutorialCondition
{
    public bool Check(Container container) => !condition.Check(container);
}
