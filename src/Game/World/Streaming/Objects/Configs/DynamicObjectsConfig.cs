namespace Skyline.World.Streaming.Objects.Configs;

/// <summary>The groups of objects that are streamed around the player.</summary>
public sealed class DynamicObjectsConfig
{
    public IReadOnlyList<DynamicObjectGroupConfig> Groups { get; init; } = [];
}
