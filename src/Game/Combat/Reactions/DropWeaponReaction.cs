using System.Collections;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Reactions;

/// <summary>The unit loses its weapon, or all of them.</summary>
public sealed class DropWeaponReaction(IUnit unit) : UnitReaction<DropWeaponReactionData>(unit)
{
    protected override void Start()
    {
        if (UnitUtils.HasAttribute(Unit, UnitAttributesUtility.IgnoreDropWeapon))
        {
            Complete();
            return;
        }

        CoroutineContainer.Start(Drop());
    }

    /// <summary>One weapon a frame.</summary>
    private IEnumerator Drop()
    {
        for (var isFirst = true; Unit.Weapons.IsEquipped && (isFirst || Data.DropAll); isFirst = false)
        {
            Unit.Weapons.DropCurrentWeapon(Data.DestroyWeapon, Data.DropForce, false);
            if (Data.DropAll)
            {
                yield return null;
            }
        }

        Complete();
    }
}
