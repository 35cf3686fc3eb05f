using Skyline.Combat.Damage;

namespace Skyline.Units;

/// <summary>Something that takes hits: a unit or a breakable prop.</summary>
public interface IDamagable
{
    void TakeHit(DamageObject damageObject);
}
