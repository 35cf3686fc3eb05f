using Skyline.Engine.Core.Injection;
using Skyline.Units;

namespace Skyline.Skills.Framework.Passive.Focus;

/// <summary>Settings of an <see cref="ExtraAttackPowerForHealthSkill"/>.</summary>
public sealed class ExtraAttackPowerForHealthModel : PassiveSkillModel
{
    /// <summary>The bonus applies at and below this fraction of the maximum health.</summary>
    public float HealthForEnable { get; init; } = 0.5f;

    /// <summary>Added to the factor on all attack power gained from hits; never negative.</summary>
    public float AttackPowerBonus { get; init => field = MathF.Max(value, 0f); }

    public override IPassiveSkill CreateSkill(IUnit unit, Container container) => new ExtraAttackPowerForHealthSkill(this, unit);
}
