using Skyline.Combat.Damage;

namespace Skyline.Combat.Handlers.Modificators;

/// <summary>Takes all reactions out of a damage.</summary>
public sealed class ClearReactionAttacksModificator : IAttackModificator
{
    public void Modify(DamageObject damageObject) => damageObject.Reactions.Reactions.Clear();
}

/// <summary>Creates a <see cref="ClearReactionAttacksModificator"/>.</summary>
public sealed class ClearReactionAttacksModificatorData : AbstractAttackModificatorData
{
    public override IAttackModificator CreateModificator() => new ClearReactionAttacksModificator();
}
