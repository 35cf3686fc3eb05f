namespace Skyline.World.Streaming.Grid;

/// <summary>Whether a cell lies in the active area around the observer.</summary>
public enum GridCellState
{
    Disabled = 0,
    Active = 1,
}
