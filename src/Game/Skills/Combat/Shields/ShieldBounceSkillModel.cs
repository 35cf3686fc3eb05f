using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Skills.Combat.Shields;

/// <summary>Settings of a <see cref="ShieldBounceSkill"/>.</summary>
public sealed class ShieldBounceSkillModel : AbstractShieldSkillModel
{
    public ShieldBounceSkillModel() => LongAttackCheckTime = 0.1f;

    /// <summary>The legs that are flown even if the shield is called back.</summary>
    public int MinTargetsCount { get; init; } = 2;

    public int MaxTargetsCount { get; init; } = 6;

    /// <summary>The next target has to be nearer to the shield than this.</summary>
    public float ShieldBounceMaxDistance { get; init; } = 20f;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new ShieldBounceSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IGameObjectFactory>());
}
