using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Webs;

/// <summary>Settings of a <see cref="WebYankSkill"/>.</summary>
public sealed class WebYankSkillModel : WebSkillModel
{
    /// <summary>The wind-up.</summary>
    public AnimatorTriggerInfo YankBeginTrigger { get; init; } = new();

    /// <summary>The pull; the enemy travels for as long as it lasts.</summary>
    public AnimatorTriggerInfo YankTrigger { get; init; } = new();

    /// <summary>Eases the enemy's travel along the world's x axis; the other axes use the default ease.</summary>
    public Curve YankCurve { get; init; } = new();

    /// <summary>The fraction of the pull after which the hero is free.</summary>
    public float YankAnimationTimeScale { get; init; } = 0.9f;

    /// <summary>The hit that stuns the enemy.</summary>
    public DamageObject YankStun { get; init; } = new();

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new WebYankSkill(unit, this, container.Resolve<IConfigProviderService>());
}
