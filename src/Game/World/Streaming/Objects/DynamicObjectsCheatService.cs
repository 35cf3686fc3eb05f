/*
 * Exposes the streaming settings as plain properties that read and write the shared configuration
 * objects. It stores nothing itself, so a new value applies when the grid or a group next reads
 * its configuration.
 */
using Skyline.World.Streaming.Objects.Configs;

namespace Skyline.World.Streaming.Objects;

/// <inheritdoc cref="IDynamicObjectsCheatService"/>
public sealed class DynamicObjectsCheatService(IDynamicObjectsConfiguration configuration, ISceneGridConfiguration gridConfiguration)
    : IDynamicObjectsCheatService
{
    public bool DisableGridService { get => gridConfiguration.DisableTick; set => gridConfiguration.DisableTick = value; }

    public bool DisableNpcUpdate { get => Npc.DisableTick; set => Npc.DisableTick = value; }

    /// <summary>
    /// Cells that become active still receive cars while this is set.
    /// </summary>
    public bool DisableCarUpdate { get => Cars.DisableTick; set => Cars.DisableTick = value; }

    public bool DisableNpcShuffle { get => Npc.DisableShuffle; set => Npc.DisableShuffle = value; }

    public bool DisableCarShuffle { get => Cars.DisableShuffle; set => Cars.DisableShuffle = value; }

    public int NPCMaxAmount { get => Npc.MaxObjectsAmount; set => Npc.MaxObjectsAmount = value; }

    public int NPCTargetAmount { get => Npc.PreferredObjectsAmount; set => Npc.PreferredObjectsAmount = value; }

    /// <summary>
    /// Lowering this retires nothing at once. At the next spawn attempt with a target of 5, a limit
    /// cut to 20 with 25 cars enabled lets up to 10 cars outside the area go.
    /// </summary>
    public int CarsMaxAmount { get => Cars.MaxObjectsAmount; set => Cars.MaxObjectsAmount = value; }

    public int CarsTargetAmount { get => Cars.PreferredObjectsAmount; set => Cars.PreferredObjectsAmount = value; }

    private DynamicObjectGroupConfig Npc => Group(SceneGridUtility.NpcDynamicObjectGroup);

    private DynamicObjectGroupConfig Cars => Group(SceneGridUtility.CarDynamicObjectGroup);

    /// <summary>
    /// Looked up on each access; a missing group throws here instead of ignoring the change.
    /// </summary>
    private DynamicObjectGroupConfig Group(DynamicObjectGroupId id) =>
        configuration.GetGroupConfig(id) ?? throw new InvalidOperationException($"{nameof(DynamicObjectsConfig)} has no group '{id}'.");
}
