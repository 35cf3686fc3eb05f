using Skyline.Content.Missions.Shared;

namespace Skyline.Content.Missions.Side;

/// <summary>A side mission and who offers it; without a quest giver it starts at once.</summary>
public sealed record SideMission(MissionDefinition Mission, QuestGiver? Giver = null)
{
    /// <summary>Further people whom the mission spawns itself.</summary>
    public IReadOnlyList<QuestGiver> Visitors { get; init; } = [];
}
