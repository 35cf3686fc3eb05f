/*
 * Builds one group for each configured entry and drives them all. Initialize creates the groups
 * and then listens to the cell provider; from there, cell changes reach the groups through
 * NotifyGroups, and Tick updates positions and timed spawns. Before Initialize the group array is
 * empty, so Tick and Clear do nothing.
 */
using Skyline.Engine.Core.Injection;
using Skyline.Utilities;
using Skyline.World.Cars;
using Skyline.World.Crowd;
using Skyline.World.Streaming.Grid;
using Skyline.World.Streaming.Objects.Configs;

namespace Skyline.World.Streaming.Objects;

/// <inheritdoc cref="IDynamicObjectsService"/>
public sealed class DynamicObjectsService(
    IDynamicObjectsConfiguration configuration,
    IGridCellProvider gridCellProvider,
    ICityCrowdService cityCrowdService,
    ICarTrafficService carTrafficService) : IDynamicObjectsService, INeedInitialize, ITick, IDisposable
{
    private IDynamicObjectsGroup[] _groups = [];

    public void Initialize()
    {
        _groups = [.. configuration.Groups.Select(CreateGroup)];
        gridCellProvider.OnCellGroupStateChanged += NotifyGroups;
    }

    public void Tick()
    {
        foreach (var group in _groups)
        {
            group.UpdatePositions(gridCellProvider);
        }
    }

    public void Clear() => Array.ForEach(_groups, static group => group.Clear());

    /// <summary>
    /// Ends the notifications only; objects that are still enabled are retired by Clear, not here.
    /// </summary>
    public void Dispose() => gridCellProvider.OnCellGroupStateChanged -= NotifyGroups;

    /// <summary>
    /// An unknown id yields a group that does nothing, so the loops need no special case for it.
    /// </summary>
    private IDynamicObjectsGroup CreateGroup(DynamicObjectGroupConfig config) =>
        config.Id == SceneGridUtility.NpcDynamicObjectGroup ? new NpcDynamicObjectGroup(config, cityCrowdService)
        : config.Id == SceneGridUtility.CarDynamicObjectGroup ? new CarDynamicObjectGroup(config, carTrafficService)
        : new MockDynamicObjectGroup();

    private void NotifyGroups(GridCellGroupState state, IReadOnlyCollection<IGridCell> cells)
    {
        foreach (var group in _groups)
        {
            group.OnCellGroupStateChanged(state, cells);
        }
    }
}
