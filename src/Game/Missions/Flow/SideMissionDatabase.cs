using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Flow;

/// <inheritdoc cref="ISideMissionDatabase"/>
public sealed class SideMissionDatabase : ISideMissionDatabase
{
    public required SceneId DefaultScene { get; init; }
}
