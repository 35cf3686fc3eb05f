using Skyline.Engine.Scenes;
using Skyline.Missions.Phases;

namespace Skyline.Presentation.Cameras.Placed;

/// <summary>A named place for the lobby's camera.</summary>
public sealed class LobbyCameraPosition : Component
{
    public SpawnPointId? Id { get; set; }
}
