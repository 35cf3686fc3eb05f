namespace Skyline.Units.Events;

/// <summary>The subscribing side of a unit's signal bus.</summary>
public interface IUnitEventBusObservable
{
    void Subscribe<TSignal>(Action callback);

    void Subscribe<TSignal>(Action<TSignal> callback);

    void Unsubscribe<TSignal>(Action callback);

    void Unsubscribe<TSignal>(Action<TSignal> callback);
}
