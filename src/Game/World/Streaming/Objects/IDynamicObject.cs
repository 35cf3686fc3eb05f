using Skyline.World.Streaming.Grid;

namespace Skyline.World.Streaming.Objects;

/// <summary>Follows one car or pedestrian from cell to cell, and counts its time outside the active area.</summary>
public interface IDynamicObject
{
    DynamicObjectState State { get; }

    /// <summary>Seconds since it left the active area.</summary>
    float DisablingTimer { get; }

    IGridCell? CurrentCell { get; }

    void MoveToCell(IGridCell? gridCell);

    void Disable();

    void CellSetState(GridCellState state);
}
