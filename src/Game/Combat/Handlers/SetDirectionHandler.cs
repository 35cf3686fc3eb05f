using Skyline.Combat.Damage;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Combat.Handlers;

/// <summary>Turns the victim towards the attacker.</summary>
public sealed class SetDirectionHandler(IUnit unit) : LinearDamageHandler(unit)
{
    public override string Name => "Set direction to attacker";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        if ((!args.InterruptAttack && Unit.CombatManager.ActiveSkills.HasRunningSkill)
            || receivedDamage.TemporaryData.Inflictor is not { Body.Transform: { } attacker } inflictor
            || inflictor == Unit
            || receivedDamage.HasAttributes(DamageAttributesUtility.DisableFacing)
            || UnitUtils.HasAttribute(Unit, UnitAttributesUtility.StaticUnit))
        {
            return;
        }

        Unit.Movement.LookAtTarget(attacker.Position, ignoreState: true);
    }
}

/// <summary>Puts a <see cref="SetDirectionHandler"/> into a chain.</summary>
public sealed class SetDirectionHandlerBuilder : DamageHandlerBuilder<SetDirectionHandler>;
