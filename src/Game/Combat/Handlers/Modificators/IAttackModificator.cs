using Skyline.Combat.Damage;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Changes a damage before the victim feels it.</summary>
public interface IAttackModificator
{
    void Modify(DamageObject damageObject);
}
