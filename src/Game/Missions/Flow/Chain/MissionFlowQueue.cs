using Skyline.Engine.Core.Tasks;
using Skyline.Utilities.Tasks;

namespace Skyline.Missions.Flow.Chain;

/// <summary>
/// Runs the flows between missions one at a time, so that a restart never interrupts the rewards or starts a mission twice.
/// </summary>
public sealed class MissionFlowQueue(TaskPump tasks)
{
    private readonly TaskQueue _flows = new(tasks);

    public void Enqueue(Func<Task> flow, string name) => _flows.Enqueue(flow, name);
}
