/*
 * Builds a playable fight from templates at a given position. The enemy groups are resolved first,
 * then the spawn point and the environment are placed, and last the mission loop is created from
 * the filled-in configuration. The spawn point is kept between calls, while each call makes a new
 * environment.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Construction;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;
using Skyline.Missions.Phases.Spawning;
using Skyline.Ui.Hud;
using Skyline.Units.Creation;
using Skyline.Units.Player;
using Skyline.Units.Presets;

namespace Skyline.Debugging.Missions;

/// <inheritdoc cref="IDebugMissionGenerator"/>
public sealed class DebugMissionGenerator(
    DebugMissionConfiguration configuration, IGameObjectFactory objects, IUnitsDatabase units, IMissionLoopFactory missionLoopFactory,
    IPlayerProvider players) : IDebugMissionGenerator
{
    public const string Id = "DebugMission";

    private SceneObject? _currentSceneSpawnPoint;

    public DebugMissionData CreateMission(Vector3 spawnPosition, IReadOnlyList<DebugMissionUnitGroup> unitGroups)
    {
        // First, so that an unknown enemy leaves nothing behind in the scene.
        var groups = unitGroups.Select(group => new WaveUnitGroupConfig(group.Count, units.Get(new UnitId(group.UnitId)))).ToList();
        // The point of an earlier mission is used again while it exists; on the first call, or
        // once it is gone, a new one is made.
        if (!_currentSceneSpawnPoint.Exists())
        {
            _currentSceneSpawnPoint = objects.Instantiate(configuration.SpawnPointTemplate, Quaternion.Identity, injectDependencies: true);
        }

        // Turns the fight from its position towards the player, who must therefore exist already.
        var facing = Maths.LookRotation((players.Player!.Body.Position - spawnPosition).Flat());
        var environment = objects.Instantiate(configuration.MissionEnvironmentTemplate, facing, injectDependencies: true)
            .Require<MissionEnvironment>();
        // Moves the shared spawn point along with the new environment, so it stands at the latest
        // mission.
        environment.Object.Position = _currentSceneSpawnPoint!.Position = spawnPosition;
        // The cast relies on the template, which sets a fight configuration.
        var fight = (FightMissionConfig)environment.MissionConfig;
        // Filled in before the loop is created below, since the mission info carries this same
        // fight object.
        fight.Waves[0].GetActionPoints()[0].UnitGroupConfigs = groups;
        var data = new MissionBaseData(
            MissionFamily.Debug, [], CompleteScreenType.None, new MissionEnvironmentId(Id), Id, new SpawnPointId(Id), IndicatorType.Fight,
            PlayerEntryPoint: null);
        return new DebugMissionData(environment, missionLoopFactory.Create(new FightMissionInfo(data, fight)));
    }
}
