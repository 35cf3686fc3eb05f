using Skyline.Combat.Damage;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Modifies damage before the victim takes it.</summary>
public interface IAttackModificator
{
    void Modify(DamageObject damageObject);
}
