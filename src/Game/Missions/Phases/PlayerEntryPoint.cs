using System.Numerics;
using Skyline.Engine.Scenes;

namespace Skyline.Missions.Phases;

/// <summary>Marks where a mission puts the player.</summary>
public sealed class PlayerEntryPoint : Component
{
    public bool MovePlayerToSpawnPoint { get; init; }

    public bool DisableTurnPlayerToMission { get; init; }

    public bool IsOnPillar { get; init; }

    public Vector3 Position => Object.Position;

    public Quaternion Rotation => Object.Rotation;
}
