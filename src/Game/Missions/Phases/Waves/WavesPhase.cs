using System.Collections;
using Skyline.Ai;
using Skyline.Ai.Brains;

namespace Skyline.Missions.Phases.Waves;

/// <summary>A fight against a fixed list of waves.</summary>
/// <param name="WavesConfig">The waves in the order they start.</param>
/// <param name="BotsBrainConfig">How the enemies take turns against the player; null for the default.</param>
/// <param name="EnemyGroupId">Given to every enemy.</param>
/// <param name="CompleteCondition">The share of all waves' health that wins the fight.</param>
/// <param name="SpawnPointId">Kills count for this point's district.</param>
public sealed record WavesPhaseConfig(
    IReadOnlyList<IWaveConfig> WavesConfig,
    IBotsBrainConfig? BotsBrainConfig,
    EnemyGroupId EnemyGroupId,
    float CompleteCondition,
    SpawnPointId SpawnPointId) : IPhaseConfig;

/// <summary>Spawns all waves while it prepares, and activates each when enough of the earlier ones' health is gone.</summary>
public sealed class WavesPhase(WavesPhaseConfig config, WaveServices services) : AbstractPhase<WavesPhaseConfig>(config)
{
    private readonly WaveFight _fight = new(services, config.BotsBrainConfig, config.EnemyGroupId, config.SpawnPointId);
    private int _currentWave;
    private bool _isFighting;

    public override float ImpactToProgress => 1f;

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        _fight.Clear();
        IsPrepared = _isFighting = false;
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
        foreach (var wave in Config.WavesConfig)
        {
            // Two waves in one frame, or one in the frame that builds the mission, would be felt.
            yield return null;
            yield return _fight.AddWave(wave).Prepare();
        }

        foreach (var wave in _fight.Waves)
        {
            _fight.Watch(wave, UpdateProgress);
        }

        _fight.Brain.SetPlay(true);
        State = MissionState.Prepared;
    }

    protected override void OnEnter()
    {
        _isFighting = true;
        _currentWave = 0;
        if (_fight.Waves is [var first, ..])
        {
            first.Enter();
        }

        UpdateProgress();
    }

    protected override void OnExit()
    {
        _isFighting = false;
        if (Config.CompleteCondition < 1f)
        {
            _fight.RemoveEnemies();
        }
    }

    private void UpdateProgress()
    {
        var progress = _fight.Progress ?? 1f;
        if (_fight.IsFirstDamage(progress))
        {
            RestartDuration();
        }

        SetProgress(progress);
        if (!_isFighting)
        {
            return;
        }

        if (progress >= Config.CompleteCondition)
        {
            _isFighting = false;
            State = MissionState.CompleteWithSuccess;
            CompletePhase();
        }
        else if (_currentWave + 1 < _fight.Waves.Count && HasReachedStage(_currentWave + 1))
        {
            _fight.Waves[++_currentWave].Enter();
        }
    }

    /// <summary>Compares health points, not shares: rounding must not keep a wave waiting after all earlier enemies are dead.</summary>
    private bool HasReachedStage(int stage)
    {
        var (lost, earlierHealth) = (0, 0);
        for (var i = 0; i < _fight.Waves.Count; i++)
        {
            var wave = _fight.Waves[i];
            lost += wave.MaxHealth - wave.CurrentHealth.Value;
            earlierHealth += i < stage ? wave.MaxHealth : 0;
        }

        return lost >= _fight.Waves[stage].StartNextWaveCondition * earlierHealth;
    }
}
