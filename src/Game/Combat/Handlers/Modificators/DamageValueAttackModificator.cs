/*
 * Multiplies the damage by a configured factor and rounds down: 15 at 0.5 gives 7, and 1 at 0.5
 * gives 0.
 */
using Skyline.Combat.Damage;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Scales a damage, down to a whole number.</summary>
public sealed class DamageValueAttackModificator(DamageValueAttackModificatorData data) : IAttackModificator
{
    public void Modify(DamageObject damageObject) =>
        damageObject.Data.Damage = MathF.Floor(damageObject.Data.Damage * data.ExpressionMultiplication);
}

/// <summary>Settings of a <see cref="DamageValueAttackModificator"/>.</summary>
public sealed class DamageValueAttackModificatorData : AbstractAttackModificatorData
{
    /// <summary>
    /// Defaults to 0, which reduces the damage to nothing; 1 keeps whole-number damage as it is.
    /// </summary>
    public float ExpressionMultiplication { get; init; }

    public override IAttackModificator CreateModificator() => new DamageValueAttackModificator(this);
}
