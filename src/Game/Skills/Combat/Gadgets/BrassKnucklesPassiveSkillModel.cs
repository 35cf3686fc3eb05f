using Skyline.Engine.Core.Injection;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Skills.Framework.Passive;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Stats;

namespace Skyline.Skills.Combat.Gadgets;

/// <summary>Settings of a <see cref="BrassKnucklesPassiveSkill"/>.</summary>
public sealed class BrassKnucklesPassiveSkillModel : ChargesPassiveSkillModel
{
    /// <summary>Marks the attacks that spend a charge.</summary>
    public required DamageAttribute BaseAttackAttribute { get; init; }

    /// <summary>Added to the stat <see cref="StatsUtility.GADGET_BRASS_KNUCKLES_DAMAGE_INCREASE"/>.</summary>
    public float BaseAttackBoost { get; init; } = 80f;

    /// <summary>What the hero wears in battle while charges are left.</summary>
    public List<EquipmentId> BrassKnuckleEquipments { get; init; } = [];

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new BrassKnucklesPassiveSkill(this, unit);
}
