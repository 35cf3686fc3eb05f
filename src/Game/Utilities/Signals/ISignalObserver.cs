namespace Skyline.Utilities.Signals;

/// <summary>Fires signals.</summary>
public interface ISignalObserver
{
    void Fire<TSignal>(TSignal signal);
}
