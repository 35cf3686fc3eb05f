using Skyline.Presentation.Animation;

namespace Skyline.Skills.Traversal.Leaping;

/// <summary>The animations of one way to start a charged leap.</summary>
public sealed class GromdarJumpData
{
    /// <summary>Played to its end before the impulse.</summary>
    public AnimatorTriggerInfo PushAnimation { get; init; } = new();

    /// <summary>Played to its end after the impulse, if set.</summary>
    public AnimatorTriggerInfo? TransitionToFlyAnimation { get; init; }

    /// <summary>The pose of the flight, if set.</summary>
    public AnimatorTriggerInfo? FlyAnimation { get; init; }
}
