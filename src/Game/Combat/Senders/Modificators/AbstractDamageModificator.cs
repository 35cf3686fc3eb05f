using Skyline.Combat.Damage;
using Skyline.Units;

namespace Skyline.Combat.Senders.Modificators;

/// <summary>Changes a damage on the attacker's side.</summary>
public abstract class AbstractDamageModificator
{
    public abstract void TryModify(IUnit sender, DamageObject damageObject);
}
