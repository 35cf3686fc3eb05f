using System.Numerics;

namespace Skyline.Ai.Tactics.Configs;

/// <summary>Settings of <see cref="LostTargetMovementTactic"/>.</summary>
public sealed class LostTargetMovementTacticConfig : AbstractBaseTacticConfig
{
    /// <summary>Range of the point's distance from the target.</summary>
    public Vector2 DistanceRange { get; init; }
}
