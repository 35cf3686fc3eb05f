using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>How heroes run on walls.</summary>
public static class WallRunTuning
{
    // The clips set their feet on a wall half a metre ahead: radius and gap together.
    public const float Gap = 0.2f;

    /// <summary>Who looks at the wall is led around its corner, who looks 60 degrees along it leaps off there.</summary>
    public const float CornerAngle = 150f;

    /// <summary>The arrival gives way to the stick within a quarter of a second.</summary>
    public static readonly Curve Unlocking = Curve.Linear((0f, 0f), (0.3f, 0.2f), (1f, 1f));
}
