namespace Skyline.App.Signals;

/// <summary>Takes the signals that services fire.</summary>
public interface ISignalObserver
{
    void Fire<TSignal>(TSignal signal);
}
