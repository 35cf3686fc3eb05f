using System.Numerics;
using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Presentation.Webs;
using Skyline.Skills.Framework;
using Skyline.Skills.Framework.States;
using Skyline.Units;

namespace Skyline.Skills.Combat.Finishers;

/// <summary>Settings of a <see cref="KneeFinishSkill"/>.</summary>
public sealed class KneeFinishSkillModel : ActiveSkillModel
{
    /// <summary>Sent when a strand reaches the enemy.</summary>
    public DamageObject WebImpactDamage { get; init; } = new();

    /// <summary>The knee strike.</summary>
    public DamageObject MainDamage { get; init; } = new();

    /// <summary>Played before the leap.</summary>
    public AnimatorTriggerInfo PrepareAnimation { get; init; } = new();

    /// <summary>The leap ends at a gap of x in front of the enemy, and y above its head.</summary>
    public Vector3 JumpOffset { get; init; }

    /// <summary>The leap; the skill fills in its position.</summary>
    public JumpAnimationSettings JumpAnimation { get; init; } = new();

    /// <summary>Its "check4Hit" event sends <see cref="MainDamage"/>.</summary>
    public AnimatorTriggerInfo AttackAnimation { get; init; } = new();

    /// <summary>The drop to the ground.</summary>
    public AnimatorTriggerInfo LandAnimation { get; init; } = new();

    /// <summary>Played on the ground.</summary>
    public AnimatorTriggerInfo LandCompleteAnimation { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new KneeFinishSkill(unit, this, container.Resolve<IWebSpawner>(), container.Resolve<IConfigProviderService>());
}
