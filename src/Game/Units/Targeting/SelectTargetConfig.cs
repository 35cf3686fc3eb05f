namespace Skyline.Units.Targeting;

/// <summary>How a unit picks the enemy to outline.</summary>
public sealed class SelectTargetConfig
{
    /// <summary>Seconds between two selections.</summary>
    public float TickRate { get; init; } = 0.05f;

    /// <summary>Tried in order; the first search that finds a unit decides.</summary>
    public IReadOnlyList<SelectTargetConditionsConfig> Conditions { get; init; } = [];
}
