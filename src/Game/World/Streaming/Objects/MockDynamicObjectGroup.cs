/*
 * Does nothing on each call, so that a configured id without an implementation can sit among the
 * real groups.
 */
using Skyline.World.Streaming.Grid;

namespace Skyline.World.Streaming.Objects;

/// <summary>Stands for a configured group that nothing implements.</summary>
public sealed class MockDynamicObjectGroup : IDynamicObjectsGroup
{
    public void Clear()
    {
    }

    public void OnCellGroupStateChanged(GridCellGroupState state, IReadOnlyCollection<IGridCell> cells)
    {
    }

    public void UpdatePositions(IGridCellProvider cellProvider)
    {
    }
}
