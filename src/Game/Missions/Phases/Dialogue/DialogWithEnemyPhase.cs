using System.Collections;
using Skyline.Ai;
using Skyline.Engine.Coroutines;
using Skyline.Units.Presets;
using Skyline.Utilities.Coroutines;
using Skyline.World.Interaction;

namespace Skyline.Missions.Phases.Dialogue;

/// <summary>An enemy, matched by its preset's id, and what it has to say.</summary>
public sealed record DialogWithEnemyPhaseConfig(UnitPreset Unit, UnitInteractionConfiguration Interaction) : IPhaseConfig;

/// <summary>Waits for an enemy to appear and plays its dialogue.</summary>
public sealed class DialogWithEnemyPhase(DialogWithEnemyPhaseConfig config, IActiveEnemyProvider enemyProvider)
    : AbstractPhase<DialogWithEnemyPhaseConfig>(config)
{
    private const float SearchInterval = 0.1f;

    private readonly CoroutineContainer _dialogue = new();

    public override float ImpactToProgress => 1f;

    protected override bool TrackDetails => true;

    public override IEnumerator Clear()
    {
        _dialogue.Stop();
        State = MissionState.Initialization;
        yield break;
    }

    protected override IEnumerator OnPrepare()
    {
        State = MissionState.Prepared;
        yield break;
    }

    protected override void OnEnter() => _dialogue.Start(Talk());

    protected override void OnExit() => _dialogue.Stop();

    private IEnumerator Talk()
    {
        EnemyController? enemy = null;
        while (enemy is null)
        {
            yield return Wait.Seconds(SearchInterval);
            enemy = enemyProvider.ActiveEnemy.FirstOrDefault(active => active.Unit.Stats.Preset.Id == Config.Unit.Id);
        }

        var controller = enemy.Object.Require<UnitInteractionController>();
        controller.SetConfiguration(Config.Interaction);
        controller.SetInteractionState(false);
        yield return controller.StartInteraction();
        State = MissionState.CompleteWithSuccess;
        CompletePhase();
    }
}
