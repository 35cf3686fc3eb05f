using Skyline.Combat.Damage;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Scales a damage, down to a whole number.</summary>
public sealed class DamageValueAttackModificator : IAttackModificator
{
    public float ExpressionMultiplication { get; init; }

    public void Modify(DamageObject damageObject) =>
        damageObject.Data.Damage = MathF.Floor(damageObject.Data.Damage * ExpressionMultiplication);
}
