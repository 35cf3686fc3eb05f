using System.Collections;
using Skyline.Ai;
using Skyline.Ai.Brains;
using Skyline.Engine.Core.Reactive;

namespace Skyline.Missions.Phases.Waves;

/// <summary>A fight against one wave, such as a boss.</summary>
public sealed record SingleWavePhaseConfig : IPhaseConfig
{
    /// <summary>If false, the enemies attack only between <see cref="StartSingleWaveSignal"/> and its stop signal.</summary>
    public bool AutoStartEnemyBehaviour { get; init; }

    public required IWaveConfig Wave { get; init; }

    /// <summary>Kills count for this point's district.</summary>
    public required SpawnPointId SpawnPointId { get; init; }

    /// <summary>How the enemies take turns against the player; null for the default.</summary>
    public IBotsBrainConfig? BotsBrainConfig { get; init; }

    /// <summary>The share of the wave's health that wins the fight.</summary>
    public float CompleteCondition { get; init; } = 1f;

    /// <summary>Given to every enemy; the mission sets it.</summary>
    public EnemyGroupId EnemyGroupId { get; init; } = new();
}

/// <summary>Spawns its wave when entered; survivors stay until the phase is cleared.</summary>
public sealed class SingleWavePhase(SingleWavePhaseConfig config, WaveServices services) : AbstractPhase<SingleWavePhaseConfig>(config)
{
    private readonly WaveFight _fight = new(services, config.BotsBrainConfig, config.EnemyGroupId, config.SpawnPointId);
    private readonly DisposableGroup _subscriptions = new();
    private bool _isFighting;

    public override float ImpactToProgress => 1f;

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        OnExit();
        _fight.Clear();
        IsPrepared = false;
        State = MissionState.Initialization;
        yield return null;
    }

    protected override IReadOnlyDictionary<string, object> GetPhaseDetails() => _fight.Details;

    protected override IEnumerator OnPrepare()
    {
        if (!IsPrepared)
        {
            _fight.Prepare();
            State = MissionState.Prepared;
        }

        yield break;
    }

    protected override void OnEnter()
    {
        var wave = _fight.AddWave(Config.Wave);
        _fight.Watch(wave, UpdateProgress);
        wave.PrepareSync();
        wave.Enter();
        if (Config.AutoStartEnemyBehaviour)
        {
            StartBrain();
        }
        else
        {
            services.SignalBus.Subscribe<StartSingleWaveSignal>(StartBrain).AddTo(_subscriptions);
            services.SignalBus.Subscribe<StopSingleWaveSignal>(StopBrain).AddTo(_subscriptions);
        }

        _isFighting = true;
        UpdateProgress();
    }

    protected override void OnExit()
    {
        _isFighting = false;
        _subscriptions.Dispose();
    }

    private void StartBrain() => _fight.Brain.SetPlay(true);

    private void StopBrain() => _fight.Brain.SetPlay(false);

    private void UpdateProgress()
    {
        var progress = _fight.Progress ?? 0f;
        if (_fight.IsFirstDamage(progress))
        {
            RestartDuration();
        }

        SetProgress(progress);
        if (_isFighting && progress >= Config.CompleteCondition)
        {
            _isFighting = false;
            State = MissionState.CompleteWithSuccess;
            CompletePhase();
        }
    }
}
