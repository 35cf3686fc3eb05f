using Skyline.Engine.Core.Injection;

namespace Skyline.Guidance.Tutorials.Conditions;

/// <summary>A question about the game that a tutorial asks.</summary>
public interface ITutorialCondition
{
    bool Check(Container container);
}
