namespace Skyline.Missions.Phases.Composites;

/// <summary>Phases that race each other.</summary>
public sealed record CompleteAnyPhaseConfig(params IReadOnlyList<IPhaseConfig> Actions) : IPhaseConfig;

/// <summary>Runs all its children at once; the first to complete stops the others.</summary>
public sealed class CompleteAnyPhase : StagedPhase<CompleteAnyPhaseConfig>
{
    private readonly ConcurrentPhases _running;

    public CompleteAnyPhase(CompleteAnyPhaseConfig config, IPhaseFactory phaseFactory) : base(config, config.Actions, phaseFactory)
    {
        _running = new ConcurrentPhases(Children, Finish);
    }

    protected override float ChildrenProgress
    {
        get
        {
            var furthest = 0f;
            for (var i = 0; i < Children.Count; i++)
            {
                furthest = MathF.Max(furthest, Children.All[i].Progress.Value * Children.All[i].ImpactToProgress);
            }

            return furthest;
        }
    }

    protected override void OnEnter()
    {
        if (Children.Count == 0)
        {
            Finish();
            return;
        }

        _running.Start();
    }

    protected override void StopChildren() => _running.ExitAll();

    private void Finish()
    {
        _running.ExitAll();
        SetResult(Children.All.Any(static child => child.State == MissionState.CompleteWithSuccess));
        CompletePhase();
    }
}
