/*
 * Switches groups of props on or off when the unit's bus carries a cinematic signal, listening
 * only while the component is enabled.
 */
using Skyline.Engine.Scenes;

namespace Skyline.Units.Events;

/// <summary>Shows or hides a unit's cinematic props.</summary>
public sealed class CinematicStateListener : UnitComponent
{
    public Dictionary<CinematicType, List<SceneObject>> ObjectsForCinematic { get; init; } = [];

    protected override void OnEnabled() => Unit.Events.Subscribe<CinematicSetStateSignal>(SetCinematicState);

    protected override void OnDisabled() => Unit.Events.Unsubscribe<CinematicSetStateSignal>(SetCinematicState);

    private void SetCinematicState(CinematicSetStateSignal signal)
    {
        // A cinematic type without an entry yields an empty list, so its signal changes nothing.
        foreach (var thing in ObjectsForCinematic.GetValueOrDefault(signal.Type, []))
        {
            thing.IsActive = signal.State;
        }
    }
}
