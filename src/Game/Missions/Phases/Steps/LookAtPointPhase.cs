using Skyline.Presentation.Cameras;
using Skyline.Units.Player;

namespace Skyline.Missions.Phases.Steps;

/// <summary>Where the player is to look.</summary>
public sealed record LookAtPointPhaseConfig(SpawnPointId Point) : IPhaseConfig;

/// <summary>Turns the camera toward a point, so that nobody has to search for the way while a clock runs.</summary>
public sealed class LookAtPointPhase(
    LookAtPointPhaseConfig config, ISpawnPointsProvider spawnPoints, IPlayerProvider playerProvider, ICameraManager cameraManager)
    : FunctionPhase<LookAtPointPhaseConfig>(config)
{
    protected override void OnEnter()
    {
        cameraManager.PlayerCamera.SetLookDirection(spawnPoints.Get(Config.Point).Position - playerProvider.Player!.Body.Position);
        CompletePhase();
    }
}
