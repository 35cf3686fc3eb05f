using Skyline.Combat.Damage;
using Skyline.Configuration;
using Skyline.Engine.Animation;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Throws;

/// <summary>Settings of a <see cref="ThrowGrenadeSkill"/>.</summary>
public sealed class ThrowGrenadeSkillModel : AbstractThrowSkillModel
{
    /// <summary>The explosion's damage.</summary>
    public required DamageObject Damage { get; init; }

    /// <summary>The explosion's radius.</summary>
    public float SplashRadius { get; init; }

    /// <summary>The bone that holds the grenade.</summary>
    public HumanBone SpawnProjectileBone { get; init; } = HumanBone.LeftHand;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new ThrowGrenadeSkill(unit, this, container.Resolve<IConfigProviderService>());
}
