using Skyline.Engine.Core.Numerics;

namespace Skyline.Content.Heroes.Shared.Movement;

/// <summary>How heroes run on walls.</summary>
public static class WallRunTuning
{
    // The clips set their feet on a wall half a metre ahead: radius and gap together.
    public const float Gap = 0.2f;

    /// <summary>
    /// In m/s². Whoever brushes a wall in full swing keeps his speed, and runs along it down the street about as fast as he would swing.
    /// </summary>
    public const float Friction = 4f;

    public const float SecondsToUnlock = 6f;

    /// <summary>
    /// From the share of <see cref="SecondsToUnlock"/> that has passed to the share of the direction that the stick takes over in 1/60 s.
    /// Whoever runs up to a wall keeps going up it, even if he looks at it 30 degrees aslant: he is on the roof before the stick leads him
    /// past the corner. Aside still takes him two metres within a second, and who comes onto a wall sideways can turn upward on it.
    /// </summary>
    public static readonly Curve Unlocking = Curve.Linear((0f, 0.003f), (0.67f, 0.02f), (1f, 0.1f));
}
