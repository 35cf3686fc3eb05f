/*
 * Holds one square of the grid: its spawn segments, the streamed objects on it and a count of them
 * for each group. Reset creates the counters, so it must run before objects are added or counted.
 * Objects register themselves through AddDynamicObject and RemoveDynamicObject, and a change of
 * State is passed on to those present.
 */
using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.World.Streaming.Objects;

namespace Skyline.World.Streaming.Grid;

/// <inheritdoc cref="IGridCell"/>
public sealed class GridCell(GridCellId cellId, Vector3 cornerPosition, float size) : IGridCell
{
    private readonly Dictionary<DynamicObjectGroupId, List<ISpawnAreaSegment>> _spawnSegments = [];
    private readonly List<IDynamicObject> _dynamicObjects = [];
    private readonly Dictionary<DynamicObjectGroupId, int> _groupsOccupancy = [];

    public GridCellState State
    {
        get;
        set
        {
            if (field == value)
            {
                return;
            }

            field = value;
            // Objects must not enter or leave this cell while they are told, because a change to
            // the list would break the loop.
            foreach (var dynamicObject in _dynamicObjects)
            {
                dynamicObject.CellSetState(value);
            }
        }
    }

    public Vector3 CenterPosition => cornerPosition + new Vector3(size / 2f);

    public float Size => size;

    public GridRect Rect => new(cornerPosition.X, cornerPosition.Z, size, size);

    public void Reset()
    {
        // Cleared before State is set, so the forgotten objects are not told of the change.
        _dynamicObjects.Clear();
        _groupsOccupancy.Clear();
        _groupsOccupancy.Add(SceneGridUtility.CarDynamicObjectGroup, 0);
        _groupsOccupancy.Add(SceneGridUtility.NpcDynamicObjectGroup, 0);
        State = GridCellState.Disabled;
    }

    public void AddSpawnSegment(DynamicObjectGroupId group, ISpawnAreaSegment segment)
    {
        if (!_spawnSegments.TryGetValue(group, out var segments))
        {
            // A list is created only with its first segment, so a successful TryGetSpawnSegment
            // yields at least one.
            _spawnSegments.Add(group, segments = []);
        }

        segments.Add(segment);
    }

    public bool TryGetSpawnSegment(DynamicObjectGroupId group, [NotNullWhen(true)] out IReadOnlyList<ISpawnAreaSegment>? spawnSegments)
    {
        spawnSegments = _spawnSegments.GetValueOrDefault(group);
        return spawnSegments is not null;
    }

    public int GetDynamicObjectsAmount(DynamicObjectGroupId configId) => _groupsOccupancy[configId];

    public void AddDynamicObject(DynamicObjectGroupId configId, IDynamicObject dynamicObject)
    {
        _dynamicObjects.Add(dynamicObject);
        // A group without a counter from Reset makes this throw.
        _groupsOccupancy[configId]++;
    }

    public void RemoveDynamicObject(DynamicObjectGroupId configId, IDynamicObject dynamicObject)
    {
        _dynamicObjects.Remove(dynamicObject);
        _groupsOccupancy[configId]--;
    }

    public override string ToString() => cellId.ToString();
}
