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
    private const int Directions = 12;

    /// <summary>Free metres behind the object, from where somebody may come running.</summary>
    private const float RoomBehind = 7f;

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
        yield return Wait.Seconds(Config.SpawnDelay);

        // Waits until the hero stands: without skills he could not even end a swing.
        var freeDirection = Vector3.Zero;
        yield return Wait.Until(() => TryFindFreeDirection(out freeDirection));
        _isRestraining = true;
        playerProvider.Player!.State.Attributes.TryApply(UnitAttributesUtility.DisableSkills);
        var interactable = objects.Spawn(Config.InteractableObjectConfig, Config.IndicatorType);
        interactable.SetInteractionState(false);
        interactable.SetPositionAndRotation(playerProvider.Player.Body.Position + freeDirection * Config.ObjectOffset,
            Maths.LookRotation(-freeDirection));
        yield return interactable.StartInteraction();
        CompletePhase();
    }

    /// <summary>Looks for the side of the hero with the most room. There is none while he is in the air or hemmed in.</summary>
    private bool TryFindFreeDirection(out Vector3 freeDirection)
    {
        freeDirection = Vector3.Zero;
        if (playerProvider.Player is not { State.IsOnGround: true, Body: var body })
        {
            return false;
        }

        var longest = Config.ObjectOffset;
        for (var index = 0; index < Directions; index++)
        {
            var direction = Vector3.Transform(body.Forward, Maths.Euler(0f, index * 360f / Directions, 0f));
            var length = OpenGround.MeasureFreeDistance(body.Position, direction, Config.ObjectOffset + RoomBehind);
            if (length >= longest && (freeDirection == Vector3.Zero || length > longest))
            {
                (freeDirection, longest) = (direction, length);
            }
        }

        return freeDirection != Vector3.Zero;
    }
}
