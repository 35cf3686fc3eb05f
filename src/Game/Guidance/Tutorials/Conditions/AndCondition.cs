using Skyline.Engine.Core.Injection;

namespace Skyline.Guidance.Tutorials.Conditions;

/// <summary>Holds when all of its conditions do.</summary>
public sealed class AndCondition(params ITutorialCondition[] conditions) : ITutorialCondition
{
    public bool Check(Container container) => conditions.AllHold(container);
}
