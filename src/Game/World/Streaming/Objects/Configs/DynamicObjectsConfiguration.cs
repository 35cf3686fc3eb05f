/*
 * Reads the groups once and hands out the same mutable objects to each caller, so a changed
 * setting reaches the groups that hold them.
 */
using Skyline.Configuration;

namespace Skyline.World.Streaming.Objects.Configs;

/// <inheritdoc cref="IDynamicObjectsConfiguration"/>
public sealed class DynamicObjectsConfiguration(IConfigProviderService configProviderService) : IDynamicObjectsConfiguration
{
    public IReadOnlyList<DynamicObjectGroupConfig> Groups { get; } = configProviderService.Get<DynamicObjectsConfig>()!.Groups;

    public DynamicObjectGroupConfig? GetGroupConfig(DynamicObjectGroupId groupId) => Groups.FirstOrDefault(group => group.Id == groupId);
}
