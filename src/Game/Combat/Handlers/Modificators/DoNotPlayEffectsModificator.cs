using Skyline.Combat.Damage;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Hides a hit's effect.</summary>
public sealed class DoNotPlayEffectsModificator : IAttackModificator
{
    public void Modify(DamageObject damageObject) => damageObject.Effects.ShowFX = false;
}
