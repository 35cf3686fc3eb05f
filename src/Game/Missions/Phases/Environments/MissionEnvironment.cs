using Skyline.Engine.Scenes;
using Skyline.Missions.Flow.Types;

namespace Skyline.Missions.Phases.Environments;

/// <summary>The root of the objects that a mission brings into the city; it also carries the mission's config.</summary>
public sealed class MissionEnvironment : Component
{
    public PlayerEntryPoint? EntryPoint { get; set; }

    public required IMissionConfig MissionConfig { get; set; }
}
