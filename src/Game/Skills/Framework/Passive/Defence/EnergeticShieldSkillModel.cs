using Skyline.Combat.Damage;
using Skyline.Engine.Core.Injection;
using Skyline.Units;
using Skyline.Units.Services;

namespace Skyline.Skills.Framework.Passive.Defence;

/// <summary>Settings of an <see cref="EnergeticShieldSkill"/>, before upgrades.</summary>
public sealed class EnergeticShieldSkillModel : PassiveSkillModel
{
    /// <summary>The number of hits absorbed.</summary>
    public int Strength { get; init; } = 3;

    /// <summary>Seconds to recharge.</summary>
    public float Cooldown { get; init; } = 5f;

    /// <summary>The interrupt priority of the reflected damage.</summary>
    public int BreakPriority { get; init; } = 3;

    public DamageObject ReflectionDamage { get; init; } = new();

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) =>
        new EnergeticShieldSkill(this, unit, container.Resolve<IPlayerEnergeticShieldService>());
}
