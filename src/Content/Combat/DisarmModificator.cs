using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Combat.Handlers.Modificators;
using Skyline.Combat.Reactions;

namespace Skyline.Content.Combat;

/// <summary>Makes a knockdown also knock the weapon out of its victim's hand.</summary>
internal sealed class DisarmModificator : AbstractAttackModificatorData, IAttackModificator
{
    private static readonly Vector3 Toss = new(2f, 5f, 1f);

    public override IAttackModificator CreateModificator() => this;

    public void Modify(DamageObject damageObject)
    {
        var reactions = damageObject.Reactions.Reactions;
        if (reactions.Count == 0)
        {
            // Any reaction in the list replaces the knockdown that the attribute alone would start.
            reactions.Add(new KnockdownReactionData());
        }

        reactions.Insert(0, new DropWeaponReactionData { DropForce = Toss });
    }
}
