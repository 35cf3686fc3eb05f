using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Skyline.World.Streaming.Objects;

namespace Skyline.World.Streaming.Grid;

/// <summary>A square of the scene grid, with its spawn segments and the streamed objects that stand on it.</summary>
public interface IGridCell
{
    /// <summary>A change is passed on to the cell's objects.</summary>
    GridCellState State { get; set; }

    Vector3 CenterPosition { get; }

    float Size { get; }

    GridRect Rect { get; }

    /// <summary>Forgets the objects and disables the cell; the spawn segments stay.</summary>
    void Reset();

    void AddSpawnSegment(DynamicObjectGroupId group, ISpawnAreaSegment segment);

    bool TryGetSpawnSegment(DynamicObjectGroupId group, [NotNullWhen(true)] out IReadOnlyList<ISpawnAreaSegment>? spawnSegments);

    int GetDynamicObjectsAmount(DynamicObjectGroupId configId);

    void AddDynamicObject(DynamicObjectGroupId configId, IDynamicObject dynamicObject);

    void RemoveDynamicObject(DynamicObjectGroupId configId, IDynamicObject dynamicObject);
}
