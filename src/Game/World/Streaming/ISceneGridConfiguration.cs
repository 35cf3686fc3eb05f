namespace Skyline.World.Streaming;

/// <summary>The scene grid's dimensions and its debug switch.</summary>
public interface ISceneGridConfiguration
{
    float CellSize { get; }

    float ChunkSize { get; }

    float ActivateCellDistance { get; }

    /// <summary>Freezes the grid in its current state.</summary>
    bool DisableTick { get; set; }
}
