using Skyline.Presentation.Animation;

namespace Skyline.Movement.States;

/// <summary>Settings of one kind of landing.</summary>
public sealed class FreeFallLandingConfig
{
    /// <summary>How far below the body the ground may be when the landing begins.</summary>
    public float HeightForLanding { get; init; }

    public AnimatorTriggerInfo LandingAnimation { get; init; } = new();

    public bool IsCrouchOnComplete { get; init; }

    public float HorizontalSpeedScaler { get; init; }

    public float AnimationDurationScale { get; init; }
}
