using System.Numerics;

namespace Skyline.Ai.Tactics.Configs;

/// <summary>Settings of <see cref="RetreatMovementTactic"/>.</summary>
public sealed class RetreatMovementTacticConfig : AbstractBaseTacticConfig
{
    /// <summary>Range of the retreat point's distance from the target.</summary>
    public Vector2 DistanceRange { get; init; }

    /// <summary>Range of the angle by which the enemy moves around the target, in degrees.</summary>
    public Vector2 AngleRange { get; init; }
}
