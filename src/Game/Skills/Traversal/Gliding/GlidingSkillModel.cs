using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Gliding;

/// <summary>Settings of a <see cref="GlidingSkill"/>.</summary>
public sealed class GlidingSkillModel : ActiveSkillModel
{
    /// <summary>Played on the ground before the launch.</summary>
    public required AnimatorTriggerInfo JumpBeginAnimation { get; init; }

    /// <summary>Played from the launch on, which lasts at least as long.</summary>
    public required AnimatorTriggerInfo JumpFlyAnimation { get; init; }

    public float JumpVerticalVelocity { get; init; }

    public float JumpForwardVelocity { get; init; }

    /// <summary>The launch's least length in seconds.</summary>
    public float IncreaseVelocityDuration { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new GlidingSkill(unit, this, container.Resolve<IConfigProviderService>());
}
