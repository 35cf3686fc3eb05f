using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Actions;

/// <summary>The spawn point to teleport the player to.</summary>
public sealed record MovePlayerToPointActionConfig(SpawnPointId PointId) : IPhaseActionConfig;

/// <summary>Teleports the player to a spawn point and shows him from the side, as he would hide whoever stands before him.</summary>
public sealed class MovePlayerToPointAction(
    MovePlayerToPointActionConfig config, ISpawnPointsProvider spawnPoints, IPlayerProvider playerProvider, ICameraManager cameras)
    : AbstractPhaseAction<MovePlayerToPointActionConfig>(config)
{
    private const float CameraTurn = 50f;

    public override void Invoke()
    {
        var point = spawnPoints.Get(Config.PointId);
        UnitUtils.StandAt(playerProvider.Player!, point.Position, point.Rotation);
        var camera = cameras.PlayerCamera;
        camera.AxisRotations = camera.AxisRotations with { X = Maths.Heading(Vector3.Transform(Maths.Forward, point.Rotation)) + CameraTurn };
    }
}
