using System.Numerics;
using Skyline.Configuration;
using Skyline.Engine.Core.Injection;
using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;
using Skyline.Units;

namespace Skyline.Skills.Traversal.Jumping;

/// <summary>How a hero jumps.</summary>
public sealed class JumpSkillModel : ActiveSkillModel
{
    /// <summary>Played to its end on the spot before the feet leave the ground. Without it a run goes on into the jump.</summary>
    public AnimatorTriggerInfo? JumpBeginAnimation { get; init; }

    /// <summary>The flight lasts at least as long.</summary>
    public AnimatorTriggerInfo JumpFlyAnimation { get; init; } = new();

    /// <summary>Metres a second.</summary>
    public float JumpVerticalVelocity { get; init; }

    /// <summary>Metres a second ahead, for a jump that can't be steered.</summary>
    public float JumpForwardVelocity { get; init; }

    /// <summary>Seconds that the flight lasts at least.</summary>
    public float IncreaseVelocityDuration { get; init; }

    public bool EnableInputControls { get; init; }

    /// <summary>Metres a second ahead, with the stick held back or to the side, and with the stick held ahead.</summary>
    public Vector2 HorizontalVelocityRange { get; init; }

    /// <summary>Degrees a second toward the stick.</summary>
    public float RotateSpeed { get; init; }

    /// <summary>Metres a second that a full stick adds in each sixtieth of a second.</summary>
    public float JoystickExtraSpeed { get; init; }

    public override IActiveSkill CreateSkill(IUnit unit, Container container) =>
        new JumpSkill(unit, this, container.Resolve<IConfigProviderService>());
}
