/*
 * Leads a side mission from acceptance to its end by reacting to signals. An acceptance is
 * remembered until the interaction completes, and then the mission service starts the mission. A
 * won or lost mission queues a flow that waits for the hero to stop talking, shows the results,
 * removes the mission and generates new proposals. A scene reload removes the quest givers and the
 * mission directly, without that queue.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Tasks;
using Skyline.Missions.Flow.Chain;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.SideMissions;
using Skyline.Units.Player;
using Skyline.World.Interaction;

namespace Skyline.Missions.Flow.Side.QuestGivers;

/// <summary>Starts a side mission that the player has accepted, and leads on when it is won or lost.</summary>
public sealed class InteractableSideMissionController(
    SignalBus signalBus,
    TaskPump tasks,
    MissionFlowQueue flows,
    MissionResultsSequence results,
    IInteractableSideMissionService sideMissions,
    IWindowProvider windowProvider,
    ISideMissionInfoProvider infoProvider,
    ISideMissionDataProvider dataProvider,
    ISideMissionActionsChain actionsChain,
    IPlayerProvider playerProvider,
    IProposedSideMissionService proposals) : IInitialize, IDisposable
{
    private const float DestroyMissionDelay = 1f;

    private readonly DisposableGroup _subscriptions = new();
    /// <summary>
    /// Set while the player talks to a quest giver and used up by the next interaction signal.
    /// </summary>
    private bool _sideMissionAccepted;

    public void Initialize()
    {
        signalBus.Subscribe<CampaignMissionReloadSceneSignal>(sideMissions.DestroyInteractableMissionObjects).AddTo(_subscriptions);
        signalBus.Subscribe<SideMissionCompletedSignal>(SideMissionCompleted).AddTo(_subscriptions);
        signalBus.Subscribe<SideMissionFailedSignal>(SideMissionFailed).AddTo(_subscriptions);
        signalBus.Subscribe<AcceptSideMissionSignal>(AcceptSideMission).AddTo(_subscriptions);
        signalBus.Subscribe<InteractionWithObjectSignal>(TryCreateSideMission).AddTo(_subscriptions);
        signalBus.Subscribe<RevivePlayerFailSignal>(PlayerDead).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private void AcceptSideMission() => _sideMissionAccepted = true;

    private void TryCreateSideMission(InteractionWithObjectSignal signal)
    {
        if (signal.State == InteractionState.Complete && _sideMissionAccepted)
        {
            tasks.Run(sideMissions.TryStartMission(signal.InteractableObject), "Starting the accepted side mission");
        }

        // Reset on every interaction signal, whatever its state. The Begin of a talk thus clears
        // an older acceptance, and only one given between Begin and Complete starts a mission.
        _sideMissionAccepted = false;
    }

    /// <summary>
    /// The signal concerns side missions only if one is current; otherwise it is ignored here.
    /// </summary>
    private void PlayerDead()
    {
        if (dataProvider.CurrentMission is { } mission)
        {
            signalBus.Fire(new PlayerDeadOnSideMissionSignal(mission));
        }
    }

    private void SideMissionCompleted() => EnqueueOutcome(FinishCompleted);

    private void SideMissionFailed() => EnqueueOutcome(FinishFailed);

    /// <summary>Does nothing if a restart that was already under way has removed the mission meanwhile.</summary>
    private void EnqueueOutcome(Func<Task> flow)
    {
        // Remembered when the outcome is signalled, because the queued flow may run much later.
        // Comparing it after the wait keeps the flow from finishing a different mission that has
        // taken its place.
        var mission = infoProvider.CurrentMissionInfo;
        flows.Enqueue(FinishAfterTalk, "Finishing a side mission");

        async Task FinishAfterTalk()
        {
            await tasks.Until(() => !playerProvider.IsHeroTalking());
            await (infoProvider.CurrentMissionInfo == mission ? flow() : Task.CompletedTask);
        }
    }

    private async Task FinishCompleted()
    {
        signalBus.Fire(new DeactivateEnemyIndicatorsSignal());
        // Without a complete screen there is only a short pause before the mission is removed, and
        // the player's input stays as it is.
        await (infoProvider.CurrentMissionInfo!.HasCompleteScreen
            ? ShowResults(actionsChain.ExecuteSuccess)
            : tasks.Delay(DestroyMissionDelay));
        RemoveMission();
        // Fired last, so that listeners find the mission removed and the new proposals stored.
        signalBus.Fire(new SideMissionSequenceFinishedSignal());
    }

    private async Task FinishFailed()
    {
        await ShowResults(actionsChain.ExecuteFail);
        RemoveMission();
        // The selection opens only after RemoveMission has replaced the proposals.
        windowProvider.GetPopup<SideMissionSelectionViewModel>(asSingle: true).TryShow.Execute(null);
    }

    /// <summary>
    /// Nothing in this class turns the input on again; InteractableSideMissionService does so when
    /// the next mission is offered.
    /// </summary>
    private Task ShowResults(Func<Task> screens)
    {
        playerProvider.Player!.Input.EnableInput(false);
        return results.Show(screens);
    }

    private void RemoveMission()
    {
        sideMissions.DestroyCurrentMission();
        proposals.Generate();
    }
}
