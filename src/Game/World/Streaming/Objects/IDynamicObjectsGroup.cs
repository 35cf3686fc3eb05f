using Skyline.World.Streaming.Grid;

namespace Skyline.World.Streaming.Objects;

/// <summary>Keeps the number of one kind of streamed object near its target.</summary>
public interface IDynamicObjectsGroup
{
    /// <summary>Retires all objects; spawning goes on.</summary>
    void Clear();

    void OnCellGroupStateChanged(GridCellGroupState state, IReadOnlyCollection<IGridCell> cells);

    void UpdatePositions(IGridCellProvider cellProvider);
}
