/*
 * Turns a chosen chain into a playable mission. SpawnInteractableMissionObject looks up the next
 * mission and either places its quest giver and remembers both as the offer, or starts the mission
 * at once. An offered mission starts through TryStartMission, which accepts only the quest giver
 * of the current offer. The offer outlives the start and is cleared by DestroyCurrentMission,
 * which also ends the running mission.
 */
using System.Diagnostics.CodeAnalysis;
using Skyline.Debugging;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow.Side.Database;
using Skyline.Units.Player;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Indicators;

namespace Skyline.Missions.Flow.Side.QuestGivers;

/// <inheritdoc cref="IInteractableSideMissionService"/>
public sealed class InteractableSideMissionService(
    SignalBus signalBus,
    TaskPump tasks,
    IInteractableObjectsService interactableObjects,
    IInteractableObjectIndicatorsService indicators,
    IInteractableSideMissionProvider sideMissionProvider,
    ISideMissionService sideMissionService,
    ISideMissionDatabase database,
    ISideMissionProgressService progressService,
    IPlayerProvider playerProvider,
    SideMissionArrival arrival) : IInteractableSideMissionService, IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();
    /// <summary>
    /// Filled only for missions with a quest giver; a mission that starts at once leaves it
    /// untouched.
    /// </summary>
    private (IInteractableObject QuestGiver, SideMissionDatabaseEntry Mission)? _offer;

    public float SideMissionLevelStarted { get; private set; }

    public void Initialize() => signalBus.Subscribe<AcceptSideMissionCheatSignal>(StartMissionByCheats).AddTo(_subscriptions);

    public void Dispose() => _subscriptions.Dispose();

    /// <summary>
    /// False has two meanings: the chain has no mission here and nothing was changed, or its
    /// mission has no quest giver and was started directly.
    /// </summary>
    public bool SpawnInteractableMissionObject(SideMissionChainId sideMissionChainId, bool isFirstEnter)
    {
        if (!sideMissionProvider.TryGetSideMissionDatabaseEntry(sideMissionChainId, out var mission))
        {
            return false;
        }

        if (mission.InteractableObjectConfig is { } questGiver)
        {
            SpawnQuestGiver(questGiver, mission);
        }
        else
        {
            tasks.Run(StartMission(mission), $"Starting the side mission {mission.Name}");
        }

        // Reached only when a mission was found, so a chain without one never becomes the selected
        // chain.
        progressService.SelectChain(sideMissionChainId);
        SideMissionLevelStarted = (float)Runtime.Current.Clock.UnscaledTime;
        signalBus.Fire(new SideMissionSelectedSignal(mission));
        // Gives back the input that InteractableSideMissionController turns off while it shows
        // results.
        playerProvider.Player!.Input.EnableInput(true);
        signalBus.Fire(new SideMissionPreparedSignal());
        signalBus.Fire(new CampaignStateChangedSignal(BattleLoopState.Started));
        // Not awaited: the method returns while the fade, the teleport and the talk may still be
        // under way.
        tasks.Run(arrival.Play(() => _offer?.QuestGiver, isFirstEnter), "Taking the player to the side mission");
        return _offer is not null;
    }

    /// <summary>
    /// DestroyCurrentMission afterwards still asks for the offered quest giver to be destroyed, so
    /// the object service must accept a config whose object DestroyAll has already removed.
    /// </summary>
    public void DestroyInteractableMissionObjects()
    {
        indicators.HideViewportIndicator();
        interactableObjects.DestroyAll();
        DestroyCurrentMission();
    }

    public async Task TryStartMission(IInteractableObject? interactableObject)
    {
        if (!TryGetMission(interactableObject, out var mission))
        {
            return;
        }

        // The object can't be null here, since TryGetMission matches only the quest giver of an
        // offer. Interaction is switched off first in either case, and only objects that may be
        // used during a mission get it back.
        interactableObject!.SetInteractionState(false);
        if (interactableObject.CanInteractDuringActiveMission)
        {
            interactableObject.SetInteractionState(true);
        }

        await StartMission(mission);
    }

    public void DestroyCurrentMission()
    {
        if (_offer is { Mission.InteractableObjectConfig: { } questGiver })
        {
            // Cleared before the object is destroyed, so that code running during the destruction,
            // and an arrival still waiting, find no offer.
            _offer = null;
            interactableObjects.Destroy(questGiver);
        }

        // Runs without an offer too, because a mission without a quest giver must also be ended.
        sideMissionService.DestroyCurrentMission();
    }

    public bool TryGetMission(IInteractableObject? interactableObject, [NotNullWhen(true)] out SideMissionDatabaseEntry? mission)
    {
        // A null object never matches, as the quest giver of an offer is not null.
        mission = _offer is { } offer && offer.QuestGiver == interactableObject ? offer.Mission : null;
        return mission is not null;
    }

    /// <summary>
    /// The mission comes from the database through the provider, so its chain is found.
    /// </summary>
    private Task StartMission(SideMissionDatabaseEntry mission) => sideMissionService.StartMission(database.GetChain(mission)!, mission);

    private void SpawnQuestGiver(IInteractableObjectConfig config, SideMissionDatabaseEntry mission)
    {
        var questGiver = interactableObjects.Spawn(config, mission.IndicatorType);
        questGiver.SetInteractionState(true);
        tasks.Run(questGiver.StartIdle(), $"The idle actions of {config.Name}");
        _offer = (questGiver, mission);
        indicators.ShowViewportIndicator(questGiver, mission.IndicatorType);
    }

    /// <summary>
    /// Takes the same path as a real acceptance but skips the talk and the controller's acceptance
    /// flag. Without an offer it passes null, and nothing starts.
    /// </summary>
    private void StartMissionByCheats() => tasks.Run(TryStartMission(_offer?.QuestGiver), "Accepting the side mission");
}
