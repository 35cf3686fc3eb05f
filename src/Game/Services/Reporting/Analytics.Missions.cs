using Newtonsoft.Json;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Services.Reporting;

// The events of missions and of the city between them.
public sealed partial class Analytics
{
    public static void LevelStarted(LevelRun level) => Product(AnalyticEvent.LevelStarted, Describe(level));

    public static void LevelCompleted(LevelRun level, LevelOutcome outcome, IReadOnlyDictionary<string, string> skins) =>
        Product(AnalyticEvent.LevelCompleted, [.. Describe(level, outcome, skins), .. FrameRates(outcome.PerformanceTrackingData)]);

    public static void LevelFailed(LevelRun level, LevelOutcome outcome, string? reason) => Product(
        AnalyticEvent.LevelFailed,
        [.. Describe(level, outcome), .. FrameRates(outcome.PerformanceTrackingData), IfGiven("Reason", reason is "" ? null : reason)]);

    public static void LevelRestarted(
        string levelType, int chainMissionNumber, IReadOnlyList<ProposedSideMissionInfo> unselectedSideMissions,
        IReadOnlyList<string> completedArcs) => Product(
        AnalyticEvent.LevelRestarted, ("LevelType", levelType), ("ChainMissionNumber", chainMissionNumber),
        ("UnselectedSideMissions", JsonConvert.SerializeObject(unselectedSideMissions)), ("CompletedArcs", completedArcs));

    public static void MissionsOfferShown(IReadOnlyList<ProposedSideMissionInfo> missions, IReadOnlyList<string> completedArcs) =>
        Product(AnalyticEvent.MissionsOfferShown, ("Missions", JsonConvert.SerializeObject(missions)), ("CompletedArcs", completedArcs));

    /// <summary>The action is what tried to start the encounter: "Timer" or "HeroSense".</summary>
    public static void EncounterPointNotFound(string action) => Product(AnalyticEvent.EncounterPoint404, ("Action", action));

    public static void LocationLootBoxOpened(string eventName, int lootBoxId, int totalAmount, DistrictId districtId) =>
        Product(eventName, ("lootBoxId", lootBoxId), ("TotalAmount", totalAmount), ("District", districtId));

    public static void LocationLootBoxAction(string eventName, string id, DistrictId districtId) =>
        Product(eventName, ("LootBoxId", id), ("District", districtId));

    public static void HeroSenseUsed(bool isEnemyDetected, bool isPassiveSenseActive) =>
        Product(AnalyticEvent.HeroSenseUsed, ("IsEnemyDetected", isEnemyDetected), ("IsPassiveSenseActive", isPassiveSenseActive));

    public static void BlockingTutorial(bool isStart, int durationMs) => Product(
        isStart ? AnalyticEvent.BlockingTutorialStarted : AnalyticEvent.BlockingTutorialCompleted,
        isStart ? null : ("Duration", durationMs));

    public static void BlockingTutorialReleaseButton(int durationMs) =>
        Product(AnalyticEvent.BlockingTutorialButtonPressed, ("Duration", durationMs));

    public static void AddPerformanceTrackingData(Dictionary<string, object?> args, PerformanceTrackingData? data)
    {
        foreach (var (name, value) in FrameRates(data).OfType<(string, object?)>())
        {
            args[name] = value;
        }
    }

    private static (string, object?)?[] Describe(LevelRun level, LevelOutcome? outcome = null, object? skins = null) =>
    [
        ("LevelScheme", level.LevelScheme),
        ("MissionPoint", level.MissionPoint),
        ("HeroActiveDuration", level.HeroesActivated),
        ("Attempt", level.Attempt),
        IfGiven("Duration", outcome?.DurationMs),
        ("LevelType", level.LevelType),
        ("ChainMissionNumber", level.ChainMissionNumber),
        ("UnselectedSideMissions", JsonConvert.SerializeObject(level.UnselectedSideMissions)),
        IfGiven("Stages", outcome?.Stages.Select(EventJson.Write)),
        IfGiven("EquippedGadgets", outcome?.Gadgets),
        IfGiven("SelectedSkins", skins),
        ("CompletedArcs", level.CompletedArcs),
    ];

    private static (string, object?)?[] FrameRates(PerformanceTrackingData? data)
    {
        data ??= new PerformanceTrackingData();
        return
        [
            ("AverageFPS", data.AverageFps), ("SlowFrameRatio", Percent(data.SlowFrameRatio)),
            ("InBattleFps", data.InBattleFps), ("InBattleSfr", Percent(data.InBattleSfr)),
            ("FreePlayFps", data.FreePlayFps), ("FreePlaySfr", Percent(data.FreePlaySfr)),
            ("CinematicFps", data.CinematicFps), ("CinematicSfr", Percent(data.CinematicSfr)),
            ("InBattlePercent", data.InBattlePercent), ("FreePlayPercent", data.FreePlayPercent),
            ("CinematicPercent", data.CinematicPercent),
        ];

        static int Percent(float share) => PerformanceTrackingData.Percent(share);
    }
}
