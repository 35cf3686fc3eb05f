using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>Settings of a <see cref="WebFlipStrikeSkill"/>.</summary>
public sealed class WebFlipStrikeSkillModel : ActiveSkillModel
{
    /// <summary>Its "spawnWeb" event shoots the strand.</summary>
    public AnimatorTriggerInfo ShootAnimation { get; init; } = new();

    /// <summary>The pull on the strand.</summary>
    public AnimatorTriggerInfo PoolAnimation { get; init; } = new();

    /// <summary>The flip; the skill fills in its position.</summary>
    public JumpAnimationSettings JumpAnimation { get; init; } = new();

    /// <summary>Played next to the enemy.</summary>
    public AnimatorTriggerInfo EndAnimation { get; init; } = new();

    /// <summary>Sent when the first strand reaches the enemy.</summary>
    public DamageObject WebImpactDamage { get; init; } = new();

    /// <summary>Sent at the first "check4Hit" event.</summary>
    public DamageObject StrikeDamage { get; init; } = new();

    /// <summary>Sent at every later one.</summary>
    public DamageObject LaunchDamage { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new WebFlipStrikeSkill(unit, this, container.Resolve<IWebSpawner>(), container.Resolve<IConfigProviderService>());
}
