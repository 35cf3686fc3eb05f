using Skyline.Configuration;

namespace Skyline.World.Streaming;

/// <inheritdoc cref="ISceneGridConfiguration"/>
public sealed class SceneGridConfiguration(IConfigProviderService configProviderService) : ISceneGridConfiguration
{
    private readonly SceneGridConfig _config = configProviderService.Get<SceneGridConfig>()!;

    public float CellSize => _config.CellSize;

    public float ChunkSize => _config.ChunkSize;

    public float ActivateCellDistance => _config.ActivateCellDistance;

    public bool DisableTick { get; set; }
}
