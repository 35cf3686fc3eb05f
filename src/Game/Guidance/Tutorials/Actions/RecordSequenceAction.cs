using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Services;

namespace Skyline.Guidance.Tutorials.Actions;

/// <summary>Records a sequence as complete while it still runs, so that whatever cuts off its end doesn't make it start again.</summary>
public sealed class RecordSequenceAction(string sequenceName) : ITutorialAction
{
    public void Execute(Container container) => container.Resolve<ITutorialService>().CompleteSequence(sequenceName);
}
