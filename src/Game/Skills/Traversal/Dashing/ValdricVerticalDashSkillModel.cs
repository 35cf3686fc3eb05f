using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Dashing;

/// <summary>Settings of a <see cref="ValdricVerticalDashSkill"/>.</summary>
public sealed class ValdricVerticalDashSkillModel : ActiveSkillModel
{
    /// <summary>The dash lasts as long as it does.</summary>
    public required AnimatorTriggerInfo DashAnimation { get; init; }

    /// <summary>Rises instead of dashing forward.</summary>
    public bool UseHeight { get; init; }

    /// <summary>How far the rise lifts the hero.</summary>
    public float Height { get; init; }

    /// <summary>The share of the height over the rise, from 0 to 1.</summary>
    public Curve MovementCurve { get; init; } = new();

    /// <summary>The share of the horizontal velocity that is kept during the rise.</summary>
    public float PreservedHorizontalVelocity { get; init; }

    /// <summary>The forward dash's end speed as a multiple of its start speed.</summary>
    public float VelocityScale { get; init; }

    /// <summary>The forward dash's lowest start speed.</summary>
    public float MinimalVelocityToDash { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new ValdricVerticalDashSkill(unit, this, container.Resolve<IConfigProviderService>());
}
