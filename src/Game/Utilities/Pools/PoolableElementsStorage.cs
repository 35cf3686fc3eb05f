namespace Skyline.Utilities.Pools;

/// <summary>All templates that the pools are filled from; several of one class and tag make one mixed pool.</summary>
public sealed record PoolableElementsStorage(params PoolableElementContainer[] PoolableElements);
