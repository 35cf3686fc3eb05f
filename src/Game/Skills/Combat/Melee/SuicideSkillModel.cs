using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Melee;

/// <summary>Settings of a <see cref="SuicideSkill"/>.</summary>
public sealed class SuicideSkillModel : ActiveSkillModel
{
    /// <summary>The effects and reactions of the death; the amount is ignored.</summary>
    public required DamageObject FatalDamage { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new SuicideSkill(unit, this, container.Resolve<IConfigProviderService>());
}
