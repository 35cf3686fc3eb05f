namespace Skyline.Utilities.Signals;

/// <summary>Subscribes to signals by type. Unsubscribing without a subscription does nothing.</summary>
public interface ISignalObservable
{
    void Subscribe<TSignal>(Action callback);

    void Subscribe<TSignal>(Action<TSignal> callback);

    void Unsubscribe<TSignal>(Action callback);

    void Unsubscribe<TSignal>(Action<TSignal> callback);
}
