using Skyline.Combat.Damage;
using Skyline.Combat.Handlers;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Attributes;

namespace Skyline.Content.Combat;

/// <summary>
/// Lets a boss feel an ultimate as one blow, its last: an earlier one that ended his stage, or the fight, would waste the others.
/// </summary>
public sealed class BuildupHandler(IUnit unit) : LinearDamageHandler(unit)
{
    /// <summary>Marks an ultimate's blows before the last.</summary>
    public static readonly DamageAttribute Buildup = new(nameof(Buildup));

    private float _heldBack;
    private IActiveSkill? _ultimate;

    public override string Name => "Buildup";

    protected override void ExecuteHandler(DamageObject receivedDamage, DamageHandlerArguments args)
    {
        // A turret may hit him meanwhile.
        var attack = receivedDamage.TemporaryData;
        if (!UnitUtils.HasAttribute(Unit, UnitAttributesUtility.Boss)
            || (attack.Priority < HitPriority.Unstoppable && _ultimate is { Status: SkillStatus.Running }))
        {
            return;
        }

        var damage = receivedDamage.Data.Damage + _heldBack;
        var isBuildup = receivedDamage.HasAttributes(Buildup);
        _heldBack = isBuildup ? damage : 0f;
        _ultimate = isBuildup ? attack.Inflictor?.CombatManager.ActiveSkills.RunningSkill : null;
        receivedDamage.Data.Damage = isBuildup ? 0f : damage;
    }
}

/// <summary>Puts a <see cref="BuildupHandler"/> into a chain.</summary>
public sealed class BuildupHandlerBuilder : DamageHandlerBuilder<BuildupHandler>;
