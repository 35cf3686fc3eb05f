using System.Collections;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Ui.Hud;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Utilities.Coroutines;
using Skyline.World.Interaction;

namespace Skyline.Missions.Phases.Dialogue;

/// <summary>An object that appears in front of the player and interacts at once.</summary>
/// <param name="InteractableObjectConfig">What appears.</param>
/// <param name="SpawnDelay">Game seconds before it does.</param>
/// <param name="ObjectOffset">Metres between the player and the object.</param>
/// <param name="IndicatorType">The kind of its world marker.</param>
public sealed record InteractionPhaseConfig(
    IInteractableObjectConfig InteractableObjectConfig, float SpawnDelay, float ObjectOffset, IndicatorType IndicatorType) : IPhaseConfig;

/// <summary>Places an object in front of the player, who cannot use skills meanwhile, and plays its interaction.</summary>
public sealed class InteractionPhase(InteractionPhaseConfig config, IPlayerProvider playerProvider, IInteractableObjectsService objects)
    : AbstractPhase<InteractionPhaseConfig>(config)
{
    private readonly CoroutineContainer _interaction = new();
    private bool _isRestraining;

    public override float ImpactToProgress => 0f;

    protected override bool TrackDetails => false;

    public override IEnumerator Clear()
    {
        OnExit();
        State = MissionState.Initialization;
        yield break;
    }

    protected override IEnumerator OnPrepare()
    {
        State = MissionState.Prepared;
        yield break;
    }

    protected override void OnEnter()
    {
        _isRestraining = true;
        playerProvider.Player!.State.Attributes.TryApply(UnitAttributesUtility.DisableSkills);
        _interaction.Start(Interact());
    }

    protected override void OnExit()
    {
        _interaction.Stop();
        if (_isRestraining)
        {
            // By now the player may be another hero, who has taken the restraint over.
            _isRestraining = false;
            playerProvider.Player!.State.Attributes.TryRemove(UnitAttributesUtility.DisableSkills);
            objects.Destroy(Config.InteractableObjectConfig);
        }

        State = MissionState.CompleteWithSuccess;
    }

    private IEnumerator Interact()
    {
        yield return Wait.Seconds(Config.SpawnDelay);
        var interactable = objects.Spawn(Config.InteractableObjectConfig, Config.IndicatorType);
        interactable.SetInteractionState(false);
        var body = playerProvider.Player!.Body;
        interactable.SetPositionAndRotation(body.Position + body.Forward * Config.ObjectOffset, Maths.LookRotation(-body.Forward));
        yield return interactable.StartInteraction();
        CompletePhase();
    }
}
