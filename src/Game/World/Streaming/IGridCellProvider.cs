using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.World.Streaming.Grid;

namespace Skyline.World.Streaming;

/// <summary>Finds the cells of the current grid and reports which are active.</summary>
public interface IGridCellProvider
{
    /// <summary>Raised for the new, the perimeter and all active cells, in this order. The collections are reused.</summary>
    event Action<GridCellGroupState, IReadOnlyCollection<IGridCell>>? OnCellGroupStateChanged;

    bool TryGetCell(Vector3 position, [NotNullWhen(true)] out IGridCell? cell);
}
