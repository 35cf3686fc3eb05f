using Skyline.Presentation.Animation;
using Skyline.Skills.Framework;

namespace Skyline.Movement.States.Gliding;

/// <summary>Settings of a <see cref="ValdricLandingMovementState"/>.</summary>
public sealed class ValdricLandingMovementStateSettings
{
    /// <summary>Recharged at touchdown.</summary>
    public List<ActiveSkillModel> SkillsToResetCooldown { get; init; } = [];

    public AnimatorTriggerInfo Landing { get; init; } = new();

    /// <summary>The share of the velocity that is left after touchdown.</summary>
    public float SpeedDecrease { get; init; }
}
