using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Info;
using Skyline.Missions.Phases;
using Skyline.Units;
using Skyline.Units.Player;
using Skyline.World.HeroSense;

namespace Skyline.Missions.Flow.Encounters;

/// <summary>Highlights the enemies of one mission for the hero sense: those of a named group, or of the closest fight.</summary>
public sealed class EnemyGroupController(
    SignalBus signalBus,
    IPlayerProvider playerProvider,
    IEnemyGroupService enemyGroups,
    IEncounterMissionInfoProvider encounterInfo,
    ISpawnPointsProvider spawnPoints,
    ICurrentMissionInfoProvider currentMission) : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        signalBus.Subscribe<ActivateEnemiesIndicatorSignal>(HighlightEnemies).AddTo(_subscriptions);
        signalBus.Subscribe<ActivateEnemyGroupIndicatorsSignal>(HighlightGroup).AddTo(_subscriptions);
        signalBus.Subscribe<DeactivateEnemyIndicatorsSignal>(ResetEnemyIndicators).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private void HighlightEnemies()
    {
        if (GetClosestEnemyGroup() is { } group)
        {
            SelectEnemyGroup(group);
        }
    }

    private void HighlightGroup(ActivateEnemyGroupIndicatorsSignal signal) => SelectEnemyGroup(signal.GroupId);

    private void SelectEnemyGroup(EnemyGroupId group) => HighlightOnly(enemyGroups.Get(group));

    private void ResetEnemyIndicators() => HighlightOnly([]);

    private EnemyGroupId? GetClosestEnemyGroup()
    {
        var (main, encounter) = (currentMission.CurrentMissionInfo, encounterInfo.CurrentMissionInfo);
        var closest = encounter is null || (main is { Type: MissionType.Fight } && DistanceTo(encounter) > DistanceTo(main))
            ? main
            : encounter;
        return closest is null ? null : (EnemyGroupId)closest.MissionEnvironmentId;
    }

    private float DistanceTo(IMissionInfo mission) =>
        Vector3.Distance(playerProvider.Player!.Body.Position, spawnPoints.Get(mission.MissionStartPoint).Position);

    private void HighlightOnly(IReadOnlyList<IUnit> group)
    {
        foreach (var enemy in playerProvider.Player?.CombatManager.EnemyAround ?? [])
        {
            var sensed = enemy.Body.Transform?.GetInChildren<IHeroSenseObject>();
            if (group.Contains(enemy))
            {
                sensed?.HighlightOn();
            }
            else
            {
                sensed?.HighlightOff();
            }
        }
    }
}
