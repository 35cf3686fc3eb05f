namespace Skyline.World.Streaming.Grid;

/// <summary>A place in a cell where an object of one group can spawn.</summary>
public interface ISpawnAreaSegment;
