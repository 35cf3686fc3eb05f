using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Melee;

/// <summary>Settings of a <see cref="SplashSkill"/>.</summary>
public sealed class SplashSkillModel : ActiveSkillModel
{
    /// <summary>Makes the unit invulnerable for the whole skill.</summary>
    public bool IsInvulnerable { get; init; }

    /// <summary>The animation, the damage and its box.</summary>
    public DamageObject SplashAttack { get; init; } = new();

    /// <summary>Pool key of the effect shown with the hit.</summary>
    public string SplashEffectUnderFeet { get; init; } = "";

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new SplashSkill(unit, this, container.Resolve<IConfigProviderService>());
}
