namespace Skyline.Units.Events;

/// <summary>The side of a unit's bus that fires signals.</summary>
public interface IUnitEventBusExecutor
{
    void Fire<TSignal>(TSignal signal);
}
