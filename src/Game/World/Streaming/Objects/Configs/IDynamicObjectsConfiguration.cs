namespace Skyline.World.Streaming.Objects.Configs;

/// <summary>The live settings of the streamed object groups.</summary>
public interface IDynamicObjectsConfiguration
{
    IReadOnlyList<DynamicObjectGroupConfig> Groups { get; }

    DynamicObjectGroupConfig? GetGroupConfig(DynamicObjectGroupId groupId);
}
