using System.Collections;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;

namespace Skyline.Missions.Phases.Steps;

/// <summary>Belongs between a fight and what is shown after it.</summary>
public sealed record WaitForHeroPhaseConfig : IPhaseConfig;

/// <summary>Waits for a hero who fell together with the last enemy, until he gets up or another takes his place.</summary>
public sealed class WaitForHeroPhase(WaitForHeroPhaseConfig config, IPlayerProvider playerProvider)
    : AbstractPhase<WaitForHeroPhaseConfig>(config)
{
    private readonly CoroutineContainer _waiting = new();

    public override float ImpactToProgress => 0f;

    protected override bool TrackDetails => false;

    public override IEnumerator Clear()
    {
        _waiting.Stop();
        State = MissionState.Initialization;
        yield break;
    }

    protected override IEnumerator OnPrepare()
    {
        State = MissionState.Prepared;
        yield break;
    }

    protected override void OnEnter() => _waiting.Start(WaitForHero());

    protected override void OnExit() => _waiting.Stop();

    private IEnumerator WaitForHero()
    {
        yield return playerProvider.UntilHeroStands();
        State = MissionState.CompleteWithSuccess;
        CompletePhase();
    }
}
