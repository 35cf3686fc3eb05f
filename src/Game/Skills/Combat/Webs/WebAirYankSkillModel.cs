using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Settings of a <see cref="WebAirYankSkill"/>.</summary>
public sealed class WebAirYankSkillModel : WebSkillModel
{
    /// <summary>Its "spawnWeb" event shoots the strand.</summary>
    public AnimatorTriggerInfo WebShootTrigger { get; init; } = new();

    /// <summary>The strand drops so many seconds before the end of the yank.</summary>
    public float WebDespawnToFinalDelay { get; init; } = 0.3f;

    public AnimatorTriggerInfo YankTrigger { get; init; } = new();

    /// <summary>The enemy's animation while it hangs on the strand.</summary>
    public AnimatorTriggerInfo ImpactStunAnimation { get; init; } = new();

    /// <summary>Seconds.</summary>
    public float ImpactStunDuration { get; init; }

    /// <summary>Dealt when the enemy hits the ground.</summary>
    public DamageObject FallDamage { get; init; } = new();

    /// <summary>The enemy's animation; the fall lasts as long.</summary>
    public AnimatorTriggerInfo EnemyFallTrigger { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new WebAirYankSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IWebSpawner>());
}
