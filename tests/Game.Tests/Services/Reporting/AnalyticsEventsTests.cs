using System.Net.NetworkInformation;
using Newtonsoft.Json.Linq;
using Skyline.Content.Startup;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Services.Ads;
using Skyline.Services.Audio;
using Skyline.Services.Reporting;
using Skyline.TestSupport;
using Screen = Skyline.Services.Reporting.Analytics.SkillPurchaseScreenType;

namespace Skyline.Tests.Services.Reporting;

/// <summary>Events as they leave the real game.</summary>
public sealed class AnalyticsEventsTests : GameTest
{
    private readonly GameStart _start;

    public AnalyticsEventsTests()
    {
        _start = new GameStart(Game);
        _start.Begin();
    }

    private static CharacterId Hero => new("Velkar");

    private JObject LastEvent => JObject.Parse(Logged.Last(static line => line.Contains("EventData")).Split("EventData = ")[1]);

    [Fact]
    public void An_event_has_the_shared_parameters_first_and_then_its_own_in_their_order()
    {
        Analytics.SendAttributionEvent("Early", new Dictionary<string, object?> { ["Level"] = 9, ["Sample"] = 9, ["Hero"] = Hero });
        Assert.Equal(
            "Level,IsOnline,Session,InGameTime,BodyPosition,SelectedHero,CashBalance,Tags,ProgressionScore,IsIntLoaded,IsRewLoaded ,"
            + "Quality ,Sample,Hero,LocaleCountry",
            string.Join(',', LastEvent.Properties().Select(static parameter => parameter.Name)));
        Assert.Contains(
            """{"X":0,"Y":0,"Z":0},"SelectedHero":"Null","CashBalance":0,"Tags":[],"ProgressionScore":{}""", Logged[^1]);
        Assert.Equal((0, "Velkar"), ((int)LastEvent["Level"]!, (string?)LastEvent["Hero"]));
        Assert.Equal(NetworkInterface.GetIsNetworkAvailable(), (bool)LastEvent["IsOnline"]!);
        Assert.InRange((int)LastEvent["Sample"]!, 1, 4);

        Analytics.SkillUnlocked(Hero, new SkillId("Kick"), 2, Screen.X3, null, isPaidByAd: false);
        Assert.EndsWith("""Amount":2,"Screen":"X3","PaidByAd":false,"OtherSkillOnX3Screen":null""", OwnParameters());
        Analytics.SkillUnlocked(Hero, new SkillId("Kick"), 2, Screen.Heroes, "Punch", isPaidByAd: true);
        Assert.EndsWith("\"PaidByAd\":true", OwnParameters());
        Analytics.SkinUnlocked(Hero, new CharacterSkinId("gold"), "free", null, null, 3);
        Assert.Equal("""
            "HeroName":"Velkar","SkinId":"gold","PriceType":"free","Needed":3
            """, OwnParameters());

        var level = new LevelRun
        {
            LevelScheme = "Fight", Attempt = 2, LevelType = "Side", ChainMissionNumber = 1, MissionPoint = "Pier",
            UnselectedSideMissions = [new("Cats", 3)],
        };
        var outcome = new LevelOutcome
        {
            DurationMs = 500, Stages = [new() { ["Wave"] = 1 }], PerformanceTrackingData = new() { SlowFrameRatio = 0.125f },
        };
        Analytics.LevelFailed(level, outcome, "Died");
        Assert.StartsWith("""
            "LevelScheme":"Fight","MissionPoint":"Pier","HeroActiveDuration":{},"Attempt":2,"Duration":500,"LevelType":"Side",
            "ChainMissionNumber":1,"UnselectedSideMissions":"[{\"Id\":\"Cats\",\"ChainNumber\":3}]","Stages":["{\"Wave\":1}"],
            "EquippedGadgets":{},"CompletedArcs":[],"AverageFPS":0,"SlowFrameRatio":12,
            """.ReplaceLineEndings(""), OwnParameters());
        Assert.EndsWith("\"CinematicPercent\":0.0,\"Reason\":\"Died\"", OwnParameters());
        Analytics.LevelFailed(level, outcome, "");
        Assert.Null(LastEvent["Reason"]);
    }

    [Fact]
    public void Watched_advertisements_are_counted_and_each_milestone_is_reported_once()
    {
        for (var frame = 0; frame < 600 && !Logged.Exists(static line => line.Contains("GameLoaded")); frame++)
        {
            Frames(1);
        }

        Assert.Equal(("Velkar", 1), ((string?)LastEvent["SelectedHero"], (int)LastEvent["Session"]!));
        var ads = _start.Services!.Instantiate<AdsService>(new MockAdsProvider(ShowAdResult.Success));
        var music = _start.Services.Resolve<MusicManager>();
        ads.OnRewardedCompleted += () => Story.Add("completed");
        ads.ShowRewarded(_ => Story.Add($"paid {music.IsEnabled}"), () => Story.Add($"closed {music.IsEnabled}"), null, "Revive");
        ads.ShowInterstitial(_ => Story.Add("closed"), (_, reason) => Story.Add(reason), new InterstitialPlacementName("Any"));
        Assert.Equal("paid False completed closed True Disabled", Told());

        for (var watched = 2; watched < 50; watched++)
        {
            Logged.Clear();
            ads.ShowRewarded(null, null, null, "Revive");
            Story.AddRange(Logged.Where(static line => line.StartsWith("Analytics event"))
                .Select(line => $"{watched}:{line.Split(' ')[2]}"));
            Story.Remove("completed");
        }

        Assert.Equal("10:Watched10RewardedInFirstDay 43:AdsWatchedOptimization", Told());
    }

    private string OwnParameters() => string.Join(',', LastEvent.Properties().SkipWhile(static p => p.Name != "Quality ").Skip(1)
        .SkipLast(2).Select(static p => $"\"{p.Name}\":{p.Value.ToString(Newtonsoft.Json.Formatting.None)}"));
}
