namespace Skyline.Units.Events;

/// <summary>The publishing side of a unit's signal bus.</summary>
public interface IUnitEventBusExecutor
{
    void Fire<TSignal>(TSignal signal);
}
