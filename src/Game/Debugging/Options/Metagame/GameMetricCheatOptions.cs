/*
 * Writes made-up game metrics for kills, completed missions and opened loot boxes. Each Send
 * button builds one metric from the options of its category and passes it to Write, which repeats
 * it as often as the count says. One selected district serves all three kinds of metric.
 */
using Skyline.Configuration;
using Skyline.Engine.Debugging;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Metrics;

namespace Skyline.Debugging.Options.Metagame;

/// <summary>Reports deeds that were not done, to feed the tracks and the goals of skins.</summary>
public sealed class GameMetricCheatOptions(IGameMetricWriter writer) : ICheatOptions
{
    private const string Kills = "Game Metric: Kill Enemy";
    private const string Missions = "Game Metric: Complete Mission";
    private const string LootBoxes = "Game Metric: Open LootBox";

    [DebugCategory("Game Metric: Select District", 10), DebugOption("District")]
    public CheatOptions.DistrictCheatId SelectedDistrictCheatId { get; set; }

    /// <summary>
    /// Starts at 0 like the other counts, and Send writes nothing until it is raised; the minimum
    /// of 1 is given to the panel option only.
    /// </summary>
    [DebugCategory(Kills, 11), DebugOption("Count", Minimum = 1)]
    public int KillEnemyCount { get; set; }

    [DebugCategory(Missions, 11), DebugOption("Count", Minimum = 1)]
    public int CompleteMissionCount { get; set; }

    [DebugCategory(Missions, 11), DebugOption("Family", 1)]
    public MissionFamily CompleteMissionFamily { get; set; } = MissionFamily.Debug;

    [DebugCategory(Missions, 11), DebugOption("Type", 2)]
    public MissionType CompleteMissionType { get; set; } = MissionType.Fight;

    [DebugCategory(LootBoxes, 11), DebugOption("Count", Minimum = 1)]
    public int OpenLootBoxCount { get; set; }

    [DebugCategory(LootBoxes, 11), DebugOption("Type", 1)]
    public LootBoxType OpenLootBoxType { get; set; }

    /// <summary>
    /// Worked out at each read, so a Send uses the latest selection: Chinatown becomes the id
    /// "Chinatown".
    /// </summary>
    private DistrictId District => new($"{SelectedDistrictCheatId}");

    [DebugCategory(Kills, 11), DebugOption("Send", 1)]
    public void WriteKillEnemy() => Write(new KillEnemyMetric(District), KillEnemyCount);

    /// <summary>
    /// The reward screen flag is fixed at true; only family, type, district and count can be
    /// chosen.
    /// </summary>
    [DebugCategory(Missions, 11), DebugOption("Send", 3)]
    public void WriteCompleteMission() =>
        Write(new CompleteMissionMetric(CompleteMissionFamily, CompleteMissionType, HasRewardScreen: true, District), CompleteMissionCount);

    [DebugCategory(LootBoxes, 11), DebugOption("Send", 2)]
    public void WriteOpenLootBox() => Write(new OpenLootBoxMetric(OpenLootBoxType, District), OpenLootBoxCount);

    private void Write(IGameMetric metric, int count)
    {
        // The metric carries no count, so a count of 3 means three separate writes of the same
        // object. Zero or less writes none.
        for (var i = 0; i < count; i++)
        {
            writer.WriteMetric(metric);
        }
    }
}
