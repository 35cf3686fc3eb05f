namespace Skyline.World.Streaming.Objects.Configs;

/// <summary>How many objects of one group live around the player. The debug panel changes it while the game runs.</summary>
public sealed class DynamicObjectGroupConfig
{
    public required DynamicObjectGroupId Id { get; init; }

    /// <summary>Seconds that an object may stay outside the active area.</summary>
    public float DelayBeforeRemove { get; init; }

    /// <summary>The most objects at once, and the size of the pool.</summary>
    public int MaxObjectsAmount { get; set; }

    /// <summary>The target number inside the active area.</summary>
    public int PreferredObjectsAmount { get; set; }

    /// <summary>Nothing spawns on a cell that holds this many.</summary>
    public int MaxObjectsOnCell { get; init; }

    /// <summary>Seconds between attempts to spawn on the perimeter.</summary>
    public float SpawnTickRate { get; init; }

    /// <summary>Stops the per-frame update and the periodic spawns.</summary>
    public bool DisableTick { get; set; }

    /// <summary>Uses cells and lanes in their stored order.</summary>
    public bool DisableShuffle { get; set; }
}
