using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.World.Interaction;
using Skyline.World.Interaction.Indicators;

namespace Skyline.Missions.Flow.Side.QuestGivers;

/// <summary>Keeps the markers of interactable objects in step with the objects, and hides them when a side mission starts.</summary>
public sealed class InteractableObjectsController(SignalBus signalBus, IInteractableObjectIndicatorsService indicators)
    : IInitialize, IDisposable
{
    public void Initialize()
    {
        signalBus.Subscribe<OnSpawnedInteractableObjectSignal>(OnSpawned);
        signalBus.Subscribe<OnBeginDestroyInteractableObjectSignal>(OnBeginDestroy);
        signalBus.Subscribe<InteractableObjectStateChangedSignal>(OnStateChanged);
        signalBus.Subscribe<SideMissionStartedSignal>(OnSideMissionStarted);
    }

    public void Dispose()
    {
        signalBus.Unsubscribe<OnSpawnedInteractableObjectSignal>(OnSpawned);
        signalBus.Unsubscribe<OnBeginDestroyInteractableObjectSignal>(OnBeginDestroy);
        signalBus.Unsubscribe<InteractableObjectStateChangedSignal>(OnStateChanged);
        signalBus.Unsubscribe<SideMissionStartedSignal>(OnSideMissionStarted);
    }

    private void OnSpawned(OnSpawnedInteractableObjectSignal signal) =>
        indicators.SpawnWorldSpaceIndicator(signal.InteractableObject, signal.IndicatorType);

    private void OnBeginDestroy(OnBeginDestroyInteractableObjectSignal signal) =>
        indicators.DestroyWorldSpaceIndicator(signal.InteractableObject);

    private void OnStateChanged(InteractableObjectStateChangedSignal signal) =>
        indicators.SetActiveWorldSpaceIndicator(signal.InteractableObject, signal.IsInteractable);

    private void OnSideMissionStarted()
    {
        indicators.HideViewportIndicator();
        indicators.HideAll();
    }
}
