namespace Skyline.Units.Events;

/// <summary>A unit's own signals.</summary>
public interface IUnitEventBus : IUnitEventBusExecutor, IUnitEventBusObservable;
