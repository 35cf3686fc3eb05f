/*
 * Ends the chain when damage that can reach lying targets hits a victim with the Laying attribute;
 * other hits pass on.
 */
using Skyline.Combat.Damage;
using Skyline.Combat.Reactions;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Handlers;

/// <summary>Keeps a victim on the ground that is hit as it lies there.</summary>
public sealed class HitLyingUnitHandler(IUnit unit, HitLyingUnitHandlerBuilder config) : ConditionalDamageHandler(unit)
{
    public override string Name => "Hit lying unit handler";

    protected override bool CanStartNextHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if (!receivedDamage.HasAttributes(DamageAttributesUtility.CanAttackLayingTargets)
            || !UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Laying))
        {
            return true;
        }

        // With the setting on, a new ground hit reaction replaces the running ones. With it off,
        // nothing is interrupted or started, yet the chain still ends.
        if (config.ProlongLyingDuration)
        {
            Unit.CombatManager.ReactionManager.InterruptAll();
            Unit.CombatManager.StartReactions(new GroundHitReactionData());
        }

        return false;
    }
}
