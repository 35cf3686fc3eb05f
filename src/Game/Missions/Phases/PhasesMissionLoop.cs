using System.Collections;
using Skyline.Engine.Core;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Metrics;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases;

/// <summary>Plays a mission's top-level phases in order; a failed phase shows in the state but does not stop the mission.</summary>
public sealed class PhasesMissionLoop : IMissionLoop
{
    private readonly PhaseList _phases = new();
    private readonly CoroutineContainer _preparing = new();
    private readonly CoroutineContainer _clearing = new();
    private readonly MissionFamily _missionFamily;
    private readonly DistrictId _districtId;
    private readonly IGameMetricWriter _metricWriter;
    private IPhase? _current;
    private int _index;
    private bool _isOver;

    public PhasesMissionLoop(
        IEnumerable<IPhase?> phases,
        MissionType missionType,
        MissionFamily missionFamily,
        bool hasCompleteScreen,
        DistrictId districtId,
        IGameMetricWriter metricWriter)
    {
        foreach (var phase in phases)
        {
            _phases.Add(phase);
        }

        MissionType = missionType;
        HasCompleteScreen = hasCompleteScreen;
        _missionFamily = missionFamily;
        _districtId = districtId;
        _metricWriter = metricWriter;
    }

    public event Action? OnComplete;

    public MissionType MissionType { get; }

    public bool HasCompleteScreen { get; }

    public float LevelStartTime { get; private set; }

    public MissionState State =>
        CountIn(MissionState.InProgress) > 0 ? MissionState.InProgress
        : CountIn(MissionState.CompleteWithFail) > 0 ? MissionState.CompleteWithFail
        : CountIn(MissionState.CompleteWithSuccess) == _phases.Count ? MissionState.CompleteWithSuccess
        : CountIn(MissionState.Prepared) == _phases.Count ? MissionState.Prepared
        : MissionState.Initialization;

    public IReadOnlyList<StageAnalyticDetails> StagesInfo
    {
        get
        {
            var stages = new List<StageAnalyticDetails>();
            foreach (var leaf in LeavesOf(_phases.TrackedDetails))
            {
                var isComplete = leaf.State == MissionState.CompleteWithSuccess;
                stages.Add(new StageAnalyticDetails(stages.Count + 1, leaf.DurationMilliseconds, isComplete, leaf.Details));
                if (!isComplete)
                {
                    break;
                }
            }

            return stages;
        }
    }

    public Task Prepare() => RunToEnd(_preparing, _phases.PrepareAll());

    public Task Clear()
    {
        // Neither a preparation under way nor a phase that ends during the teardown may carry the mission on.
        _isOver = true;
        _preparing.Stop();
        return RunToEnd(_clearing, _phases.ClearAll());
    }

    public void Play()
    {
        RestartTimer();
        _isOver = false;
        _index = 0;
        StartPhase();
    }

    public void Complete()
    {
        if (_isOver)
        {
            return;
        }

        foreach (var phase in _phases.All)
        {
            phase.Complete();
        }

        CompleteMission();
    }

    public void RestartTimer() => LevelStartTime = (float)Runtime.Current.Clock.UnscaledTime;

    public void CompleteWithoutPostBattleScreen() => ExitPhase();

    private static IEnumerable<PhaseDetails> LeavesOf(IEnumerable<PhaseDetails> records) =>
        records.SelectMany(static record => record.NestedDetails.Count > 0 ? LeavesOf(record.NestedDetails) : [record]);

    private static Task RunToEnd(CoroutineContainer container, IEnumerator routine)
    {
        container.Start(routine);
        return container.IsPlaying ? Runtime.Current.Tasks.Until(() => !container.IsPlaying) : Task.CompletedTask;
    }

    private int CountIn(MissionState state)
    {
        var count = 0;
        for (var i = 0; i < _phases.Count; i++)
        {
            count += _phases.All[i].State == state ? 1 : 0;
        }

        return count;
    }

    private void StartPhase()
    {
        _current = _phases.PlayableAt(_index);
        if (_current is null)
        {
            CompleteMission();
            return;
        }

        _current.OnComplete += OnPhaseComplete;
        _current.Enter();
    }

    private void OnPhaseComplete()
    {
        ExitPhase();
        if (!_isOver)
        {
            _index++;
            StartPhase();
        }
    }

    private void ExitPhase()
    {
        if (_current is { } phase)
        {
            _current = null;
            phase.OnComplete -= OnPhaseComplete;
            phase.Exit();
        }
    }

    private void CompleteMission()
    {
        _isOver = true;
        if (State == MissionState.CompleteWithSuccess)
        {
            _metricWriter.WriteMetric(new CompleteMissionMetric(_missionFamily, MissionType, HasCompleteScreen, _districtId));
        }

        OnComplete?.Invoke();
    }
}
