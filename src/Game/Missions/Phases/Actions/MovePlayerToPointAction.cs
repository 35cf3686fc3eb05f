using Skyline.Engine.Core;
using Skyline.Units;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Actions;

/// <summary>The spawn point to teleport the player to.</summary>
public sealed record MovePlayerToPointActionConfig(SpawnPointId PointId) : IPhaseActionConfig;

/// <summary>Teleports the player to a spawn point.</summary>
public sealed class MovePlayerToPointAction(
    MovePlayerToPointActionConfig config, ISpawnPointsProvider spawnPoints, IPlayerProvider playerProvider)
    : AbstractPhaseAction<MovePlayerToPointActionConfig>(config)
{
    public override void Invoke()
    {
        var point = spawnPoints.Get(Config.PointId);
        UnitUtils.StandAt(playerProvider.Player!, point.Position, point.Rotation);

        // The shot of him there begins in the next frame. In this one, the player's camera would show his jump.
        var runtime = Runtime.Current;
        runtime.Rendering.UndrawnFrame = runtime.Clock.Frame;
    }
}
