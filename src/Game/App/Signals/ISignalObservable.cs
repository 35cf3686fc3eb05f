namespace Skyline.App.Signals;

/// <summary>Lets components hear signals by their type. Ending a subscription that doesn't exist does nothing.</summary>
public interface ISignalObservable
{
    void Subscribe<TSignal>(Action callback);

    void Subscribe<TSignal>(Action<TSignal> callback);

    void Unsubscribe<TSignal>(Action callback);

    void Unsubscribe<TSignal>(Action<TSignal> callback);
}
