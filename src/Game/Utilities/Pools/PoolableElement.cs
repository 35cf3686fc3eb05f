namespace Skyline.Utilities.Pools;

/// <summary>An object of play, such as a projectile or loot, that <see cref="PoolsManager"/> keeps.</summary>
public abstract class PoolableElement : AbstractPoolableElement;
