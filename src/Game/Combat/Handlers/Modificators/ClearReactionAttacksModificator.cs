using Skyline.Combat.Damage;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Takes all reactions out of a damage.</summary>
public sealed class ClearReactionAttacksModificator : IAttackModificator
{
    public void Modify(DamageObject damageObject) => damageObject.Reactions.Reactions.Clear();
}
