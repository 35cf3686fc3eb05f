namespace Skyline.World.Streaming.Grid;

/// <summary>Which set of cells a grid notification carries.</summary>
public enum GridCellGroupState
{
    Active = 0,
    NewActivated = 1,
    ActiveOnPerimeter = 2,
}
