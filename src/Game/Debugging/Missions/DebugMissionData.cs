using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;

namespace Skyline.Debugging.Missions;

/// <summary>A debug fight that stands in the scene.</summary>
public sealed record DebugMissionData(MissionEnvironment MissionEnvironment, IMissionLoop MissionLoop);
