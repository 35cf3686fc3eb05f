using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Missions.Phases;

/// <summary>Names a spawn point.</summary>
public sealed class SpawnPointId(string? text) : TextId<SpawnPointId>(text)
{
    public static explicit operator SpawnPointId(string? text) => new(text);
}
