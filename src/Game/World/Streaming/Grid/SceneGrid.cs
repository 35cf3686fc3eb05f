/*
 * Owns the cell array and divides it into chunks for faster lookup.
 */
namespace Skyline.World.Streaming.Grid;

/// <inheritdoc cref="ISceneGrid"/>
public sealed class SceneGrid(IGridCell[,] cells, float cellSize, float chunkSize) : ISceneGrid
{
    public IGridCell[,] Cells { get; } = cells;

    public IReadOnlyList<IGridChunk> Chunks { get; } =
    [
        .. from xRange in Split(cells.GetLength(0), (int)(chunkSize / cellSize))
        from yRange in Split(cells.GetLength(1), (int)(chunkSize / cellSize))
        select new GridChunk(cells, xRange, yRange),
    ];

    public float CellSize { get; } = cellSize;

    public void Reset()
    {
        foreach (var cell in Cells)
        {
            cell.Reset();
        }
    }

    /// <summary>
    /// Ten cells at four per chunk give (0, 3), (4, 7) and (8, 9), so the last chunk may be
    /// smaller. Chunk throws if perChunk is below 1, so a chunk must be at least as large as a
    /// cell.
    /// </summary>
    private static IEnumerable<(int First, int Last)> Split(int count, int perChunk) =>
        Enumerable.Range(0, count).Chunk(perChunk).Select(static indices => (indices[0], indices[^1]));
}
