namespace Skyline.Utilities.Pools;

/// <summary>A gameplay object, such as a projectile or loot, pooled by <see cref="PoolsManager"/>.</summary>
public abstract class PoolableElement : AbstractPoolableElement;
