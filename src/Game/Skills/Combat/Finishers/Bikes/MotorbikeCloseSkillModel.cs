using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Framework;
using Skyline.Units;
using Skyline.Units.Creation;

namespace Skyline.Skills.Combat.Finishers.Bikes;

/// <summary>Settings of a <see cref="MotorbikeCloseSkill"/>.</summary>
public sealed class MotorbikeCloseSkillModel : AbstractMotorbikeSkillModel
{
    /// <summary>The share of the way to the enemy over the first half of the run.</summary>
    public required Curve MoveToTargetAcceleration { get; init; }

    /// <summary>The share of the way from the enemy over the second half.</summary>
    public required Curve MoveFromTargetAcceleration { get; init; }

    /// <summary>Seconds of the whole run, which slow motion doesn't stretch.</summary>
    public float Duration { get; init; }

    /// <summary>The length of the whole run.</summary>
    public float Distance { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new MotorbikeCloseSkill(unit, this, container.Resolve<IConfigProviderService>(), container.Resolve<IGameObjectFactory>());
}
