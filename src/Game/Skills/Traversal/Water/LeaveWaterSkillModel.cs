using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Water;

/// <summary>Settings of the jump out of deep water.</summary>
public sealed class LeaveWaterSkillModel : ActiveSkillModel
{
    /// <summary>Played to its end before the launch.</summary>
    public required AnimatorTriggerInfo JumpBeginAnimation { get; init; }

    /// <summary>The launch lasts at least as long.</summary>
    public required AnimatorTriggerInfo JumpFlyAnimation { get; init; }

    /// <summary>Upward speed in m/s.</summary>
    public float JumpVerticalVelocity { get; init; }

    /// <summary>Forward speed in m/s.</summary>
    public float JumpForwardVelocity { get; init; }

    /// <summary>Seconds over which the velocity eases to that of the jump.</summary>
    public float IncreaseVelocityDuration { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new LeaveWaterSkill(unit, this, container.Resolve<IConfigProviderService>());
}
