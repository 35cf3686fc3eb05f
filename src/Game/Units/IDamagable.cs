using Skyline.Combat.Damage;

namespace Skyline.Units;

/// <summary>Something that takes a hit: a unit, or a thing that breaks.</summary>
public interface IDamagable
{
    void TakeHit(DamageObject damageObject);
}
