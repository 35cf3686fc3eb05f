using Skyline.Missions.Phases;

namespace Skyline.Missions.Flow.Construction;

/// <summary>Builds the runnable loop of a placed mission.</summary>
public interface IMissionLoopFactory
{
    IMissionLoop Create(IMissionInfo info);
}
