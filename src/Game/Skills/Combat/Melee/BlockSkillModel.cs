using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Combat.Melee;

/// <summary>Settings of a <see cref="BlockSkill"/>.</summary>
public sealed class BlockSkillModel : ActiveSkillModel
{
    public required AnimatorTriggerInfo BlockAnimation { get; init; }

    /// <summary>Seconds, whatever the length of the animation.</summary>
    public float BlockDuration { get; init; } = 0.7f;

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new BlockSkill(unit, this, container.Resolve<IConfigProviderService>());
}
