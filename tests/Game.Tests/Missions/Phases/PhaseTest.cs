using System.Collections;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Metrics;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Composites;
using Skyline.Missions.Phases.Steps;
using Skyline.Services.Reporting;
using Skyline.TestSupport;
using Skyline.Ui.Hud;

namespace Skyline.Tests.Missions.Phases;

/// <summary>Plays missions of real composites whose leaves are steps that the test ends by hand.</summary>
public abstract class PhaseTest : GameTest, IPhaseFactory
{
    private readonly Dictionary<string, StepPhase> _steps = [];

    protected PhaseTest()
    {
        Record<SetActiveTimerPopupSignal>(static signal => signal.State ? "timer-on" : "timer-off");
        Record<UpdateDeliveryProgressSignal>(static signal => $"{signal.CurrentItemIndex}/{signal.MaxItemsCount}");
        Record<ClearDeliveryProgressSignal>(static _ => "progress-off");
        Record<AnalyticEventSignal>(static signal => $"analytics-{signal.Action}");
    }

    protected SignalBus Signals { get; } = new();

    protected PhasesMissionLoop Loop { get; private set; } = null!;

    public IPhase? Build(IPhaseConfig config) => config switch
    {
        Step step => _steps[step.Name] = new StepPhase(step, Story),
        SequenceOfPhasesPhaseConfig sequence => new SequenceOfPhasesPhase(sequence, this),
        ParallelPhasesPhaseConfig parallel => new ParallelPhasesPhase(parallel, this),
        CompleteAnyPhaseConfig any => new CompleteAnyPhase(any, this),
        NonLoosePhasesQueuePhaseConfig queue => new NonLoosePhasesQueuePhase(queue, this, Signals),
        CompleteTaskInTimePhaseConfig timed => new CompleteTaskInTimePhase(timed, this, Signals),
        DelayPhaseConfig delay => new DelayPhase(delay),
        EmptyPhaseConfig empty => new EmptyPhase(empty),
        _ => null,
    };

    protected static Step Instant(string name) => new(name, IsInstant: true);

    protected void Record<TSignal>(Func<TSignal, string> describe)
    {
        Signals.Declare<TSignal>();
        Signals.Subscribe<TSignal>(signal => Story.Add(describe(signal)));
    }

    protected void Play(params IPhaseConfig[] configs) => Play(configs.Select(Build));

    protected void Play(IEnumerable<IPhase?> phases)
    {
        var metrics = Dummy.Of<IGameMetricWriter>((nameof(IGameMetricWriter.WriteMetric), (IGameMetric _) => Story.Add("metric")));
        Loop = new PhasesMissionLoop(phases, MissionType.Fight, MissionFamily.Campaign, true, new DistrictId("Business"), metrics);
        Loop.OnComplete += () => Story.Add("end");
        Await(Loop.Prepare());
        Story.Clear();
        Loop.Play();
    }

    protected void Await(Task task)
    {
        for (var frame = 0; frame < 60 && !task.IsCompleted; frame++)
        {
            Frames(1);
        }

        Assert.True(task.IsCompletedSuccessfully);
    }

    protected void Win(string step) => _steps[step].End(isSuccess: true);

    protected void Lose(string step) => _steps[step].End(isSuccess: false);

    protected sealed record Step(string Name, bool IsInstant = false) : IPhaseConfig;

    /// <summary>Writes +name on entering, -name on exiting and ~name on clearing.</summary>
    private sealed class StepPhase(Step config, List<string> story) : AbstractPhase<Step>(config)
    {
        public override float ImpactToProgress => 1f;

        protected override bool TrackDetails => true;

        public void End(bool isSuccess)
        {
            SetProgress(1f);
            SetResult(isSuccess);
            CompletePhase();
        }

        public override IEnumerator Clear()
        {
            story.Add($"~{Config.Name}");
            State = MissionState.Initialization;
            yield break;
        }

        protected override IReadOnlyDictionary<string, object> GetPhaseDetails() =>
            new Dictionary<string, object> { ["Name"] = Config.Name };

        protected override IEnumerator OnPrepare()
        {
            State = MissionState.Prepared;
            yield break;
        }

        protected override void OnEnter()
        {
            story.Add($"+{Config.Name}");
            if (Config.IsInstant)
            {
                End(isSuccess: true);
            }
        }

        protected override void OnExit() => story.Add($"-{Config.Name}");
    }
}
