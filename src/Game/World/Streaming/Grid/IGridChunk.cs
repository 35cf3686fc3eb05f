using System.Numerics;

namespace Skyline.World.Streaming.Grid;

/// <summary>A block of cells, whose bounds spare a lookup from testing each of them.</summary>
public interface IGridChunk
{
    GridRect Rect { get; }

    bool TryGetCellPosition(Vector3 observerPosition, out int xPos, out int yPos);
}
