using Skyline.Metagame.Core.Info;
using Skyline.Utilities.Collections;

namespace Skyline.Missions.Flow.Campaign;

/// <summary>Campaign missions that are played one after another.</summary>
public sealed class CampaignMissionChain(string name, LoopType loopType, IReadOnlyList<SceneMissionSet> levels) : IMissionChainDatabaseEntry
{
    public string Name { get; } = name;

    public LoopType LoopType { get; } = loopType;

    public IReadOnlyList<SceneMissionSet> Levels { get; } = levels;

    /// <summary>The missions of all its scenes, in order.</summary>
    public IReadOnlyList<MissionDatabaseEntry> Entries { get; } = [.. levels.SelectMany(static set => set.MissionDatabaseEntries)];

    public string ChainId => Name;

    public int MissionCount => Entries.Count;

    public int IndexOf(MissionDatabaseEntry mission) => Entries.FindIndex(entry => entry == mission);
}
