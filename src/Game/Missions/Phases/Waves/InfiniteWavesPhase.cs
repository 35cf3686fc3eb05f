using System.Collections;
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Reactive;
using Skyline.Utilities.Collections;

namespace Skyline.Missions.Phases.Waves;

/// <summary>A fight against waves without end.</summary>
/// <param name="WavesConfig">The cycle of waves.</param>
/// <param name="BotsBrainConfig">How the enemies take turns against the player; null for the default.</param>
/// <param name="EnemyGroupId">Given to every enemy.</param>
/// <param name="SpawnPointId">Kills count for this point's district.</param>
/// <param name="StartBySignal">Runs the waves only between <see cref="StartInfinityWavesSignal"/> and its stop signal.</param>
/// <param name="CullEnemyAnimators">Animates distant enemies less often.</param>
public sealed record InfiniteWavesPhaseConfig(
    IReadOnlyList<IWaveConfig> WavesConfig,
    IBotsBrainConfig? BotsBrainConfig,
    EnemyGroupId EnemyGroupId,
    SpawnPointId SpawnPointId,
    bool StartBySignal,
    bool CullEnemyAnimators) : IPhaseConfig;

/// <summary>Starts the next wave whenever the newest is beaten far enough. It never completes: its parent ends it.</summary>
public sealed class InfiniteWavesPhase(InfiniteWavesPhaseConfig config, WaveServices services, IActiveEnemyProvider activeEnemyProvider)
    : AbstractPhase<InfiniteWavesPhaseConfig>(config)
{
    private readonly WaveFight _fight = new(services, config.BotsBrainConfig, config.EnemyGroupId, config.SpawnPointId);
    private readonly DisposableGroup _subscriptions = new();
    private int _nextWave;
    private bool _isStartingWave;

    public override float ImpactToProgress => 1f;

    protected override bool TrackDetails => true;

    private bool IsNextWaveNeeded =>
        _nextWave == 0 || (_fight.Waves[^1] is { MaxHealth: > 0 } newest && newest.StartNextWaveCondition <= newest.Progress);

    public override IEnumerator Clear()
    {
        OnExit();
        _fight.Clear();
        IsPrepared = false;
        State = MissionState.Initialization;
        yield break;
    }

    protected override IReadOnlyDictionary<string, object> GetPhaseDetails() => _fight.Details;

    protected override IEnumerator OnPrepare()
    {
        if (IsPrepared)
        {
            yield break;
        }

        _fight.Prepare();
        _fight.Brain.SetPlay(true);
        if (Config.StartBySignal)
        {
            services.SignalBus.Subscribe<StartInfinityWavesSignal>(StartWaves).AddTo(_subscriptions);
            services.SignalBus.Subscribe<StopInfinityWavesSignal>(StopWaves).AddTo(_subscriptions);
        }

        State = MissionState.Prepared;
    }

    protected override void OnEnter()
    {
        if (!Config.StartBySignal)
        {
            StartWaves();
        }
    }

    protected override void OnExit()
    {
        _subscriptions.Dispose();
        _fight.RemoveEnemies();
    }

    private void StartWaves()
    {
        _nextWave = 0;
        UpdateProgress();
    }

    private void StopWaves()
    {
        _fight.Brain.SetPlay(false);
        _fight.StopWatching();
        foreach (var enemy in activeEnemyProvider.ActiveEnemy)
        {
            enemy.Data?.IsAfraid = true;
        }
    }

    private void UpdateProgress()
    {
        var progress = _fight.Progress ?? 0f;
        if (_fight.IsFirstDamage(progress))
        {
            RestartDuration();
        }

        SetProgress(progress);

        // Spawning reports the new wave's health, and a condition of 0 would otherwise start waves without end.
        if (!_isStartingWave && IsNextWaveNeeded)
        {
            _isStartingWave = true;
            StartNextWave();
            _isStartingWave = false;
        }
    }

    private void StartNextWave()
    {
        var wave = _fight.AddWave(Config.WavesConfig.GetLoopedElement(_nextWave++));
        _fight.Watch(wave, UpdateProgress);
        wave.PrepareSync();
        wave.Enter();
        foreach (var enemy in activeEnemyProvider.ActiveEnemy)
        {
            enemy.Unit.Animator.AnimatorCullingMode = Config.CullEnemyAnimators ? AnimatorCulling.WhenFar : AnimatorCulling.Never;
        }
    }
}
