using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Aerial;

/// <summary>Settings of a <see cref="WebSwingSkill"/>.</summary>
public sealed class WebSwingSkillModel : ActiveSkillModel
{
    /// <summary>Its root motion carries the hero, and its events time the strand and the hitbox.</summary>
    public AnimatorTriggerInfo SwingTrigger { get; init; } = new();

    public DamageObject DamageObject { get; init; } = new();

    /// <summary>The fraction of the animation after which the skill ends.</summary>
    public float SkillDurationScale { get; init; } = 0.8f;

    /// <summary>The strand's anchor: x ahead of the hero, y above.</summary>
    public Vector2 WebConstraintOffset { get; init; } = new(3f, 8f);

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new WebSwingSkill(unit, this, container.Resolve<IWebSpawner>(), container.Resolve<IConfigProviderService>());
}
