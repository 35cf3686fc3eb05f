namespace Skyline.Units.Events;

/// <summary>The side of a unit's bus that is listened to.</summary>
public interface IUnitEventBusObservable
{
    void Subscribe<TSignal>(Action callback);

    void Subscribe<TSignal>(Action<TSignal> callback);

    void Unsubscribe<TSignal>(Action callback);

    void Unsubscribe<TSignal>(Action<TSignal> callback);
}
