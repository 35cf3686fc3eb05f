using System.Numerics;

namespace Skyline.Ai.Tactics.Configs;

/// <summary>Settings of <see cref="KeepDistanceTactic"/>.</summary>
public sealed class KeepDistanceTacticConfig : AbstractBaseTacticConfig
{
    /// <summary>Nearest and farthest horizontal distance to the target.</summary>
    public Vector2 AllowedDistance { get; init; } = new(0.7f, 0.9f);
}
