/*
 * Supplies the animation and the damage of the throw, and creates the skill with the configuration
 * service from the container.
 */
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Ground;

/// <summary>Settings of a <see cref="GroundDustThrowSkill"/>.</summary>
public sealed class GroundDustThrowSkillModel : ActiveSkillModel
{
    /// <summary>
    /// Has to raise CHECK_FOR_HIT, because the skill sends its damage only at that event.
    /// </summary>
    public AnimatorTriggerInfo GroundDustThrowAnimation { get; init; } = new();

    /// <summary>The damage and its box.</summary>
    public DamageObject SentDamage { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new GroundDustThrowSkill(unit, this, container.Resolve<IConfigProviderService>());
}
