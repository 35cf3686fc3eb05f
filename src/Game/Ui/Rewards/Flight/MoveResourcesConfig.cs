using Skyline.Engine.Ui;

namespace Skyline.Ui.Rewards.Flight;

/// <summary>One flight of icons from a reward to its counter.</summary>
public sealed class MoveResourcesConfig
{
    public required Sprite? ResourceIcon { get; init; }

    public required Element SourcePoint { get; init; }

    /// <summary>The icons follow it if it moves.</summary>
    public required Element TargetPoint { get; init; }

    public required int Amount { get; init; }
}
