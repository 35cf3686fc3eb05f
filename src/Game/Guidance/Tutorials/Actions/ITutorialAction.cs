using Skyline.Engine.Core.Injection;

namespace Skyline.Guidance.Tutorials.Actions;

/// <summary>Something that a tutorial does when a sequence or a step begins or ends.</summary>
public interface ITutorialAction
{
    void Execute(Container container);
}
