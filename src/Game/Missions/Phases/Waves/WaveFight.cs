using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Units;

namespace Skyline.Missions.Phases.Waves;

/// <summary>What the wave phases share: a bots brain, the waves it commands and their total health.</summary>
internal sealed class WaveFight
{
    private readonly WaveServices _services;
    private readonly IBotsBrainConfig? _brainConfig;
    private readonly EnemyGroupId _enemyGroupId;
    private readonly DistrictId _districtId;
    private readonly List<WaveController> _waves = [];
    private readonly DisposableGroup _subscriptions = new();
    private bool _isBrainDisposed;
    private bool _hasTakenDamage;

    public WaveFight(WaveServices services, IBotsBrainConfig? brainConfig, EnemyGroupId enemyGroupId, SpawnPointId spawnPointId)
    {
        _services = services;
        _brainConfig = brainConfig;
        _enemyGroupId = enemyGroupId;
        _districtId = services.SpawnPoints.Get(spawnPointId).DistrictId;
        Brain = CreateBrain();
    }

    public IBotsBrain Brain { get; private set; }

    public IReadOnlyList<WaveController> Waves => _waves;

    public IReadOnlyDictionary<string, object> Details => new Dictionary<string, object> { ["Attacks"] = Brain.TotalAttacks };

    /// <summary>The share of all waves' health that is gone; null without enemies.</summary>
    public float? Progress
    {
        get
        {
            var (current, max) = (0, 0);
            foreach (var wave in _waves)
            {
                current += wave.CurrentHealth.Value;
                max += wave.MaxHealth;
            }

            return max > 0 ? 1f - (float)current / max : null;
        }
    }

    private IUnit Player => _services.PlayerProvider.Player!;

    /// <summary>Registers the brain, a new one after <see cref="Clear"/>, and makes the player its target.</summary>
    public void Prepare()
    {
        if (_isBrainDisposed)
        {
            Brain = CreateBrain();
            _isBrainDisposed = _hasTakenDamage = false;
        }

        _services.BrainProvider.Add(Brain);
        _services.TargetsStorage.Add(Player);
    }

    public WaveController AddWave(IWaveConfig config)
    {
        _waves.Add(new WaveController(
            config, _services.UnitFactory, Brain, _services.SkillContextPool, _services.SignalBus, _services.MetricWriter, _enemyGroupId,
            _districtId));
        return _waves[^1];
    }

    /// <summary>Calls back at once and whenever the wave's health changes.</summary>
    public void Watch(WaveController wave, Action onChanged) => wave.CurrentHealth.Subscribe(_ => onChanged()).AddTo(_subscriptions);

    public void StopWatching() => _subscriptions.Dispose();

    /// <summary>True once, for the first progress above 0: analytics count a fight's duration from the first hit.</summary>
    public bool IsFirstDamage(float progress) => !_hasTakenDamage && (_hasTakenDamage = progress > 0f);

    public void RemoveEnemies() => _waves.ForEach(static wave => wave.Clear());

    public void Clear()
    {
        if (_isBrainDisposed)
        {
            return;
        }

        _isBrainDisposed = true;
        if (_brainConfig is not null)
        {
            _services.BrainConfigStorage.ResetConfig(Player);
        }

        RemoveEnemies();
        _waves.Clear();
        StopWatching();
        _services.BrainProvider.Remove(Brain.Id);
        Brain.Dispose();
    }

    private IBotsBrain CreateBrain()
    {
        // An encounter runs beside another mission, whose override it has to leave alone.
        if (_brainConfig is not null)
        {
            _services.BrainConfigStorage.SetConfigForTarget(Player, _brainConfig);
        }

        return _services.BrainFactory.Create();
    }
}
