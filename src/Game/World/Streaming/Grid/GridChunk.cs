/*
 * Covers a rectangular block of the cell array and finds the cell under a point, testing the
 * block's bounds before its cells.
 */
using System.Numerics;

namespace Skyline.World.Streaming.Grid;

/// <inheritdoc cref="IGridChunk"/>
public sealed class GridChunk(IGridCell[,] cells, (int First, int Last) xRange, (int First, int Last) yRange) : IGridChunk
{
    /// <summary>
    /// Both ranges include their last index, and the cells are taken to be equal in size: cells 0
    /// to 4 of size 10 give a width of 50.
    /// </summary>
    public GridRect Rect { get; } = cells[xRange.First, yRange.First].Rect with
    {
        Width = cells[xRange.First, yRange.First].Size * (xRange.Last - xRange.First + 1),
        Depth = cells[xRange.First, yRange.First].Size * (yRange.Last - yRange.First + 1),
    };

    public bool TryGetCellPosition(Vector3 observerPosition, out int xPos, out int yPos)
    {
        if (Rect.Contains(observerPosition))
        {
            for (xPos = xRange.First; xPos <= xRange.Last; xPos++)
            {
                for (yPos = yRange.First; yPos <= yRange.Last; yPos++)
                {
                    if (cells[xPos, yPos].Rect.Contains(observerPosition))
                    {
                        return true;
                    }
                }
            }
        }

        xPos = 0;
        yPos = 0;
        return false;
    }
}
