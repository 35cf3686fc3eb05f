using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Skills.Traversal.Jumping;
using Skyline.Units;
using Skyline.Units.Conditions;

namespace Skyline.Skills.Traversal.Hovering;

/// <summary>Settings of a <see cref="TolvarkJumpSkill"/>.</summary>
public sealed class TolvarkJumpSkillModel : ActiveSkillModel
{
    /// <summary>Unless it holds, the skill does nothing.</summary>
    public required IUnitCondition JumpCondition { get; init; }

    /// <summary>If it holds, the hero starts to hover instead of jumping.</summary>
    public required IUnitCondition FloatInAirCondition { get; init; }

    /// <inheritdoc cref="JumpSkillModel.JumpBeginAnimation"/>
    public AnimatorTriggerInfo? JumpBeginAnimation { get; init; }

    public AnimatorTriggerInfo JumpFlyAnimation { get; init; } = new();

    public AnimatorTriggerInfo JumpLandingAnimation { get; init; } = new();

    /// <summary>Metres a second.</summary>
    public float JumpVerticalVelocity { get; init; }

    /// <summary>Metres a second ahead, for a jump that can't be steered.</summary>
    public float JumpForwardVelocity { get; init; }

    public bool EnableInputControls { get; init; }

    /// <summary>Metres a second ahead, with the stick held back or to the side, and with the stick held ahead.</summary>
    public Vector2 HorizontalVelocityRange { get; init; }

    /// <summary>Degrees a second toward the stick.</summary>
    public float RotateSpeed { get; init; }

    /// <summary>Metres a second that a full stick adds in each sixtieth of a second.</summary>
    public float JoystickExtraSpeed { get; init; }

    /// <summary>How far below the feet the ground may be when the landing begins.</summary>
    public float LandingHeight { get; init; } = 0.2f;

    /// <summary>The share of the landing animation that is waited for after a jump on the spot.</summary>
    public float LandingTimeReduce { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new TolvarkJumpSkill(unit, this, container.Resolve<IConfigProviderService>());
}
