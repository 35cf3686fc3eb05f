namespace Skyline.World.Streaming;

/// <summary>The dimensions of the scene grid, in metres.</summary>
public sealed class SceneGridConfig
{
    public required float CellSize { get; init; }

    /// <summary>The side of a block of cells that a lookup tests as one.</summary>
    public required float ChunkSize { get; init; }

    /// <summary>The radius of the active area; objects spawn beyond about 0.7 of it.</summary>
    public required float ActivateCellDistance { get; init; }
}
