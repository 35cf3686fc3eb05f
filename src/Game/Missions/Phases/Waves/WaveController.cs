using System.Collections;
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Metrics;
using Skyline.Missions.Phases.Spawning;
using Skyline.Skills.Graph;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Creation;
using Skyline.Units.States;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Missions.Phases.Waves;

/// <summary>Owns the enemies of one wave: spawns them inactive, activates them, tracks their health and removes them.</summary>
public sealed class WaveController(
    IWaveConfig config,
    IUnitFactory unitFactory,
    IBotsBrain botsBrain,
    ISkillContextPool skillContextPool,
    SignalBus signalBus,
    IGameMetricWriter metricWriter,
    EnemyGroupId enemyGroupId,
    DistrictId districtId)
{
    private readonly ReactiveProperty<int> _currentHealth = new();
    private readonly List<Enemy> _enemies = [];
    private readonly DisposableGroup _healthWatches = new();
    private bool _isEntered;

    public int MaxHealth => Sum(static state => state.HealthLimit.Value);

    public IReadOnlyReactiveProperty<int> CurrentHealth => _currentHealth;

    /// <summary>The share of the wave's health that is gone; 0 without enemies.</summary>
    public float Progress => MaxHealth is > 0 and var max ? 1f - (float)_currentHealth.Value / max : 0f;

    public float StartNextWaveCondition => config.GetSpawnNextCondition();

    public bool IsPrepared { get; private set; }

    /// <summary>Takes no frame.</summary>
    public IEnumerator Prepare()
    {
        PrepareSync();
        DevLogs.Log($"Spawned units: {string.Concat(_enemies.Select(static enemy => $"{enemy.Unit.Stats.Preset.Name}, "))}");
        yield break;
    }

    public void PrepareSync()
    {
        if (IsPrepared)
        {
            return;
        }

        foreach (var point in config.GetActionPoints())
        {
            for (var index = 0; index < point.GetTotalUnitsCount(); index++)
            {
                Spawn(point, index);
            }
        }

        UpdateHealth();
        IsPrepared = true;
    }

    public void Enter()
    {
        if (!IsPrepared || _isEntered)
        {
            return;
        }

        _isEntered = true;
        _enemies.ForEach(Activate);
    }

    public void Clear()
    {
        var remaining = _enemies.FindAll(static enemy => enemy.Unit.IsExist);
        for (var i = remaining.Count - 1; i >= 0; i--)
        {
            var controller = remaining[i].Controller;
            controller.EnableAI = false;
            controller.Object.IsActive = false;
            signalBus.Fire(new HideAlertSignal(controller.Object.Name));
        }

        foreach (var (unit, _, _) in remaining)
        {
            skillContextPool.Release(unit);
            unit.Weapons.CleanDroppedWeapon();
            unit.Body.Destroy();
        }

        _enemies.Clear();
        _healthWatches.Dispose();
        IsPrepared = _isEntered = false;
    }

    private void Spawn(ActionPoint point, int index)
    {
        var (position, rotation) = point.GetInstancePointInfo(index);
        var unit = unitFactory.SpawnEnemy(
            point.GetUnitPresetByIndex(index), position, rotation, botsBrain.Id, enemyGroupId, activateGameObject: false);
        var controller = unit.Body.Transform!.Require<EnemyController>();
        var slot = point.GetActionPointInfo(index);
        controller.SetSpawnPosition(slot.Position, slot.Rotation);
        _enemies.Add(new Enemy(unit, controller, point.GetUnitSpawnBehavioursByIndex(index)));
        unit.State.Health.SubscribeEachFrame(OnHealthChanged).AddTo(_healthWatches);
    }

    private void Activate(Enemy enemy)
    {
        var (unit, controller, behaviours) = enemy;
        controller.Data?.HasSpawningPoint = !config.GetInstantSpawnOnPoints();
        controller.Object.IsActive = true;
        unit.IsActive = true;
        controller.EnableAI = true;
        foreach (var behaviour in behaviours)
        {
            behaviour.Apply(unit);
        }
    }

    private void OnHealthChanged(int health)
    {
        UpdateHealth();
        if (health != 0)
        {
            return;
        }

        metricWriter.WriteMetric(new KillEnemyMetric(districtId));
        if (_enemies.Find(static enemy => enemy.IsPending) is { } pending)
        {
            Activate(pending);
        }
    }

    private void UpdateHealth() => _currentHealth.Value = Sum(static state => state.Health.Value);

    private int Sum(Func<IUnitState, int> read)
    {
        var sum = 0;
        foreach (var enemy in _enemies)
        {
            sum += read(enemy.Unit.State);
        }

        return sum;
    }

    private sealed record Enemy(IUnit Unit, EnemyController Controller, IReadOnlyList<ISpawnBehaviour> Behaviours)
    {
        public bool IsPending => Unit.IsExist && !Controller.Object.IsActive && !UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Dead);
    }
}
