using System.Numerics;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Utilities.Pools;

namespace Skyline.Combat.Projectiles;

/// <summary>Takes the projectiles that skills launch without a weapon.</summary>
public static class ProjectilePool
{
    /// <summary>Null, and an error in the log, if no pool has the key.</summary>
    public static Projectile? Take(string key, float lifetime, Vector3 position, Vector3 scale)
    {
        var projectile = PoolsManager.Instance?.RetrieveElement<Projectile>(
            key, element =>
            {
                element.HideTime = lifetime;
                element.Object.Position = position;
                element.Object.LocalScale = scale;
            });
        if (projectile is null)
        {
            Log.Error($"No pool holds the projectile '{key}'.");
        }

        return projectile;
    }
}
