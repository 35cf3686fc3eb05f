using System.Collections;
using System.Numerics;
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
    /// <summary>Free metres behind the object, from where somebody may come running.</summary>
    private const float RoomBehind = 3f;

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

    protected override void OnEnter() => _interaction.Start(Interact());

    protected override void OnExit()
    {
        _interaction.Stop();
        if (_isRestraining)
        {
            // The player may have changed heroes; the attribute has then passed to the new one.
            _isRestraining = false;
            playerProvider.Player!.State.Attributes.TryRemove(UnitAttributesUtility.DisableSkills);
            objects.Destroy(Config.InteractableObjectConfig);
        }

        State = MissionState.CompleteWithSuccess;
    }

    private IEnumerator Interact()
    {
        // Without skills, a hero in the air could not even end a swing.
        yield return Wait.Until(() => FindFreeDirection() is not null);
        _isRestraining = true;
        playerProvider.Player!.State.Attributes.TryApply(UnitAttributesUtility.DisableSkills);
        yield return Wait.Seconds(Config.SpawnDelay);

        // He may have run over an edge since, or have been felled.
        Vector3? found = null;
        yield return Wait.Until(() => (found = FindFreeDirection()) is not null);
        var direction = found!.Value;
        var interactable = objects.Spawn(Config.InteractableObjectConfig, Config.IndicatorType);
        interactable.SetInteractionState(false);
        interactable.SetPositionAndRotation(
            playerProvider.Player!.Body.Position + direction * Config.ObjectOffset, Maths.LookRotation(-direction));
        yield return interactable.StartInteraction();
        CompletePhase();
    }

    /// <summary>Ahead of the hero if there is room, else where there is most. None while he is in the air, down or hemmed in.</summary>
    private Vector3? FindFreeDirection()
    {
        if (!playerProvider.IsHeroUp() || playerProvider.Player is not { State.IsOnGround: true, Body: var body })
        {
            return null;
        }

        var (room, direction) = OpenGround.Turns
            .Select(turn => Vector3.Transform(body.Forward, Maths.Euler(0f, turn, 0f)))
            .Select(way => (Room: OpenGround.MeasureFreeDistance(body.Position, way, Config.ObjectOffset + RoomBehind), Way: way))
            .MaxBy(static side => side.Room);
        return room >= Config.ObjectOffset ? direction : null;
    }
}
