using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Scenes;
using Skyline.Missions.Flow;
using Skyline.Ui.Hud;
using Skyline.World.Interaction;

namespace Skyline.Content.Missions.Defences;

/// <summary>Lets the mission's marker go with the ally from their talk on, as she works away from the mission's place.</summary>
internal sealed class AllyMarker : Component
{
    private SignalBus _signalBus = null!;
    private ICurrentMissionInfoProvider _missions = null!;
    private IDisposable? _talk;

    [Inject]
    public void Construct(SignalBus signalBus, ICurrentMissionInfoProvider missions) => (_signalBus, _missions) = (signalBus, missions);

    protected override void OnEnabled() => _talk = _signalBus.Subscribe<InteractionWithObjectSignal>(Follow);

    protected override void OnDisabled() => _talk?.Dispose();

    private void Follow(InteractionWithObjectSignal talk)
    {
        if (talk is { State: InteractionState.Complete, InteractableObject: UnitInteractionController ally }
            && _missions.CurrentMissionInfo is { } mission)
        {
            // A marker that is asked for again moves.
            _signalBus.Fire(new ShowInteractableObjectHighlightSignal(
                ally.Object, mission.MissionStartPoint.ToString(), mission.IndicatorType));
        }
    }
}
