using Skyline.Content.City.Planning;
using Skyline.World.Streaming;
using Skyline.World.Streaming.Objects.Configs;

namespace Skyline.Content.City.Traffic;

/// <summary>How far around the player the streets are inhabited, and how densely.</summary>
public static class CityStreaming
{
    /// <summary>Eight cells of radius keep the perimeter, where objects appear, more than 60 m from the player.</summary>
    public static SceneGridConfig CreateGrid() => new()
    {
        CellSize = StreamingGrid.CellSize,
        ChunkSize = StreamingGrid.CellSize * 9f,
        ActivateCellDistance = StreamingGrid.CellSize * 8f,
    };

    public static DynamicObjectsConfig CreateGroups() => new()
    {
        Groups =
        [
            new()
            {
                Id = SceneGridUtility.NpcDynamicObjectGroup,
                PreferredObjectsAmount = 70,
                MaxObjectsAmount = 80,
                MaxObjectsOnCell = 3,
                SpawnTickRate = 0.5f,
                DelayBeforeRemove = 2f,
            },
            new()
            {
                Id = SceneGridUtility.CarDynamicObjectGroup,
                PreferredObjectsAmount = 32,
                MaxObjectsAmount = 44,
                MaxObjectsOnCell = 1,
                SpawnTickRate = 0.5f,
                DelayBeforeRemove = 3f,
            },
        ],
    };
}
