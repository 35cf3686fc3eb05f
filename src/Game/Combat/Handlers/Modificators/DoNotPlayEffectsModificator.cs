/*
 * Switches off ShowFX, which HitEffectHandler reads, so it takes effect only if it runs before
 * that handler. The camera shake is unaffected.
 */
using Skyline.Combat.Damage;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Hides a hit's effect.</summary>
public sealed class DoNotPlayEffectsModificator : IAttackModificator
{
    public void Modify(DamageObject damageObject) => damageObject.Effects.ShowFX = false;
}

/// <summary>Creates a <see cref="DoNotPlayEffectsModificator"/>.</summary>
public sealed class DoNotPlayEffectsModificatorData : AbstractAttackModificatorData
{
    public override IAttackModificator CreateModificator() => new DoNotPlayEffectsModificator();
}
