/*
 * Gives a unit its own signal bus by forwarding each call to the wrapped one, which hides that bus
 * behind the unit's interfaces.
 */
using Skyline.Engine.Core.Signals;

namespace Skyline.Units.Events;

/// <inheritdoc cref="IUnitEventBus"/>
public sealed class UnitEventBus(SignalBus eventBus) : IUnitEventBus
{
    /// <summary>Declares the signals that stay with their unit; all others pass on to the whole game.</summary>
    public static void DeclareSignals(SignalBus signals)
    {
        // A new signal meant for one unit must be added to this list, or it would reach the whole
        // game, as PlayerDisableSignal does.
        signals.Declare<TakeDamageSignal>();
        signals.Declare<StartCounterReactionSignal>();
        signals.Declare<ActiveSkillLaunchResponseSignal>();
        signals.Declare<PassiveSkillLaunchResponseSignal>();
        signals.Declare<HighlightLaunchResponseSignal>();
        signals.Declare<SkillStartSignal>();
        signals.Declare<UnitDeathSignal>();
        signals.Declare<SubtractHealthSignal>();
        signals.Declare<WebZipStartedSignal>();
        signals.Declare<CinematicSetStateSignal>();
    }

    public void Fire<TSignal>(TSignal signal) => eventBus.Fire(signal);

    /// <summary>
    /// Callers must name the signal type here, since a callback without parameters gives nothing to
    /// infer it from.
    /// </summary>
    public void Subscribe<TSignal>(Action callback) => eventBus.Subscribe<TSignal>(callback);

    public void Subscribe<TSignal>(Action<TSignal> callback) => eventBus.Subscribe(callback);

    public void Unsubscribe<TSignal>(Action callback) => eventBus.Unsubscribe<TSignal>(callback);

    public void Unsubscribe<TSignal>(Action<TSignal> callback) => eventBus.Unsubscribe(callback);
}
