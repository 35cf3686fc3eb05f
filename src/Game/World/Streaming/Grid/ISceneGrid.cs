namespace Skyline.World.Streaming.Grid;

/// <summary>Square cells laid over a scene's streets.</summary>
public interface ISceneGrid
{
    /// <summary>The first index runs along x, the second along z.</summary>
    IGridCell[,] Cells { get; }

    IReadOnlyList<IGridChunk> Chunks { get; }

    float CellSize { get; }

    void Reset();
}
