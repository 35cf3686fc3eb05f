/*
 * Translates signals about interactable objects into calls to the marker service and keeps no
 * record of the objects itself. Initialize must run before the first object is spawned, or that
 * object gets no marker; Dispose ends the subscriptions together.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Reactive;
using Skyline.Engine.Core.Signals;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Indicators;

namespace Skyline.Missions.Flow.Side.QuestGivers;

/// <summary>Keeps the markers of interactable objects in step with the objects, and hides them when a side mission starts.</summary>
public sealed class InteractableObjectsController(SignalBus signalBus, IInteractableObjectIndicatorsService indicators)
    : IInitialize, IDisposable
{
    private readonly DisposableGroup _subscriptions = new();

    public void Initialize()
    {
        signalBus.Subscribe<OnSpawnedInteractableObjectSignal>(OnSpawned).AddTo(_subscriptions);
        signalBus.Subscribe<OnBeginDestroyInteractableObjectSignal>(OnBeginDestroy).AddTo(_subscriptions);
        signalBus.Subscribe<InteractableObjectStateChangedSignal>(OnStateChanged).AddTo(_subscriptions);
        signalBus.Subscribe<SideMissionStartedSignal>(OnSideMissionStarted).AddTo(_subscriptions);
    }

    public void Dispose()
    {
        _subscriptions.Dispose();
    }

    private void OnSpawned(OnSpawnedInteractableObjectSignal signal) =>
        indicators.SpawnWorldSpaceIndicator(signal.InteractableObject, signal.IndicatorType);

    /// <summary>
    /// Reacts to the beginning of the destruction, while the signal still carries the object by
    /// which the marker is found.
    /// </summary>
    private void OnBeginDestroy(OnBeginDestroyInteractableObjectSignal signal) =>
        indicators.DestroyWorldSpaceIndicator(signal.InteractableObject);

    /// <summary>
    /// An object that can't be used for now has its marker switched off, not destroyed, so that it
    /// can be switched on again.
    /// </summary>
    private void OnStateChanged(InteractableObjectStateChangedSignal signal) =>
        indicators.SetActiveWorldSpaceIndicator(signal.InteractableObject, signal.IsInteractable);

    /// <summary>
    /// The viewport marker is hidden by a call of its own, in addition to HideAll.
    /// </summary>
    private void OnSideMissionStarted()
    {
        indicators.HideViewportIndicator();
        indicators.HideAll();
    }
}
