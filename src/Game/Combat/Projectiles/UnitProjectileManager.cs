using Skyline.Combat.Damage;
using Skyline.Units;
using Skyline.Utilities.Pools;

namespace Skyline.Combat.Projectiles;

/// <summary>Arms pooled projectiles for a unit; the caller launches them.</summary>
public sealed class UnitProjectileManager : UnitComponent
{
    /// <summary>Null if no pool has the key.</summary>
    public static Projectile? Spawn(string type, DamageObject dmg) =>
        PoolsManager.Instance?.RetrieveElement<Projectile>(type)?.SetDamage(dmg);
}
