using Skyline.Metagame.Core.Info;

namespace Skyline.Services.Reporting;

/// <summary>What all events of one attempt at a mission tell about it.</summary>
public sealed record LevelRun
{
    public required string LevelScheme { get; init; }

    public required int Attempt { get; init; }

    public required string LevelType { get; init; }

    public required int ChainMissionNumber { get; init; }

    public required string MissionPoint { get; init; }

    public IReadOnlyList<ProposedSideMissionInfo> UnselectedSideMissions { get; init; } = [];

    /// <summary>The ids of the chains that are played through.</summary>
    public IReadOnlyList<string> CompletedArcs { get; init; } = [];

    /// <summary>Each hero's share of the time.</summary>
    public Dictionary<string, float> HeroesActivated { get; init; } = [];
}
