using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Core.SavedGame;

namespace Skyline.Tests.Metagame.Core;

public class SavedGameTests
{
    private const string EmptyGame = """
        {"ApplicationStore":0,"IsWelcomeChestShown":false,"IsNewFeatureScreenShown":false,
        "IsProgressionUnlockShownAfterMigration":false,"IsNeedShowProgressionPopup":false,"CreatedAt":"0001-01-01T00:00:00",
        "Inventory":{"Cash":{"Amount":0},"HeroTokens":{"Amount":0},"AdTokens":{"Amount":0},
        "CharacterShards":[],"Chests":[],"CharacterParts":[]},
        "Player":{"Tags":{}},
        "CampaignProgress":{"CurrentLevel":1,"LastCompletedLevelLoot":[],"LastCompletedLevelCasesReward":[],
        "IsLastCompletedLevelBoss":false,"LastCompletedLevelCompleteScreenType":0,
        "CasesMetaGameShownCount":0,"BossCasesMetaGameShownCount":0},
        "EncounterProgress":{"ActivationAmount":0,"CompleteAmount":0},
        "SideMissionProgress":{"SequenceCompleteAmountSet":{},"MissionsAttemptAmountSet":{},"LastCompletedLevelCasesReward":[],
        "ProposedSideMissionChains":[],"CasesMetaGameShownCount":0,"CurrentLevel":0},
        "CharacterSet":{"CharacterHealthSet":[],"Characters":[],"TemporaryCharacters":[]},
        "CharacterSkinUnlockerSet":{"GoalUnlockers":[],"ProgressionRewardUnlockers":[]},
        "HeroesSquad":{"Members":[]},
        "OfferSet":{"Offers":[],"AcceptLog":{}},
        "NotConsumedContent":{"ChestDropResults":[]},
        "CampaignStats":{"LevelInSession":0},
        "TutorialProgress":{"CompletedEvents":[],"CompletedSequences":[]},
        "DailyRewards":{"ClaimedCount":0,"Timer":{"IsStarted":false,"StartTime":"0001-01-01T00:00:00","Duration":"00:00:00"}},
        "InternalStats":{"Data":{},"SlowFrameRatio":{},"CumulativeIncome":0,"CumulativeExpense":0,"AdWatchedCount":0,
        "RewardedAdWatchedCount":0,"InterstitialAdWatchedCount":0,"RewardedAdLastWatchedAtCampaignLevel":0},
        "CharacterUnlock":{"UnlockSequence":{"Sequence":[]}},
        "PromoCharacters":{"ShowLog":{}},
        "LootBoxProgressState":{"OpenedChest":{},"OpenedGraffiti":{}},
        "ShopState":{"AdRefreshTime":"0001-01-01T00:00:00"},
        "DistrictSet":{"Districts":[]},
        "DistrictProgressionSet":{"Districts":[]},
        "TimerSetState":{"CharacterUnlockTimers":[]},
        "MissionChainState":{"IsSideMissionChainActive":false,"CollectedProgressionExperience":0}}
        """;

    public static readonly TheoryData<object, string> Records = new()
    {
        {
            new CharacterState
            {
                Id = new CharacterId("Velkar"),
                Level = 4,
                Skills = [new SkillState { Id = new SkillId("Dash"), Level = new(2) }],
                GadgetSet = { EquippedGadgets = [new GadgetId("Shot")], Gadgets = [new GadgetState { Id = new GadgetId("Shot") }] },
                SkinSet =
                {
                    SelectedSkin = new CharacterSkinId("red"), Skins = [new CharacterSkinState { Id = new CharacterSkinId("red") }],
                },
            },
            """
            {"Id":"Velkar","Level":4,
            "GadgetSet":{"EquippedGadgets":["Shot"],"Gadgets":[{"Id":"Shot","Skills":[]}]},
            "SkinSet":{"SelectedSkin":"red","Skins":[{"Id":"red"}]},
            "TemporarySkills":[],"Skills":[{"Id":"Dash","Level":2}]}
            """
        },
        {
            new DistrictProgressionState
            {
                DistrictId = DistrictId.Business,
                Experience = 120,
                CollectedRewardsLog = [new ProgressionState.CollectRewardLogEntry(1, true)],
                Counters = [new ProgressionCounterState { Id = new ProgressionCounterId("Chests"), Current = 3 }],
            },
            """
            {"DistrictId":"Business","Experience":120,"CollectedRewardsLog":[{"RewardLevel":1,"IsAlternateReward":true}],
            "Counters":[{"Id":"Chests","Current":3}],"ProgressionScreenShown":false}
            """
        },
        {
            new CampaignProgressState
            {
                CurrentLevel = 6,
                LastCompletedLevelLoot = [new ResourceContent(new Cash(50)), new SkillContent(new SkillId("Dash"), 1)],
                LastCompletedLevelCompleteScreenType = CompleteScreenType.Cases,
            },
            """
            {"CurrentLevel":6,
            "LastCompletedLevelLoot":[{"$type":"ResourceContent","Resource":{"$type":"Cash","Amount":50}},
            {"$type":"SkillContent","SkillId":"Dash","Level":1}],
            "LastCompletedLevelCasesReward":[],"IsLastCompletedLevelBoss":false,"LastCompletedLevelCompleteScreenType":1,
            "CasesMetaGameShownCount":0,"BossCasesMetaGameShownCount":0}
            """
        },
        {
            new SideMissionProgressState
            {
                SequenceCompleteAmountSet = { [new SideMissionChainId("Generator")] = 2 },
                MissionsAttemptAmountSet = { [new SideMissionChainId("Generator")] = [0, 0, 1] },
                CurrentSideMissionChainId = new SideMissionChainId("Generator"),
            },
            """
            {"SequenceCompleteAmountSet":{"Generator":2},"MissionsAttemptAmountSet":{"Generator":[0,0,1]},
            "LastCompletedLevelCasesReward":[],"CurrentSideMissionChainId":"Generator",
            "ProposedSideMissionChains":[],"CasesMetaGameShownCount":0,"CurrentLevel":0}
            """
        },
        {
            new OfferSetState
            {
                Offers =
                [
                    new OfferState
                    {
                        Id = new OfferId("Starter"),
                        Timer =
                        {
                            StartTime = new DateTime(2024, 5, 1, 10, 20, 30, DateTimeKind.Utc).AddTicks(1234567),
                            Duration = TimeSpan.FromDays(2),
                        },
                    },
                ],
                AcceptLog = { [new OfferId("Starter")] = new LogEntry { Count = 1 } },
            },
            """
            {"Offers":[{"Id":"Starter","Timer":{"IsStarted":false,"StartTime":"2024-05-01T10:20:30.1234567Z","Duration":"2.00:00:00"},
            "IsForciblyShown":false}],
            "AcceptLog":{"Starter":{"Count":1,"LastTimestamp":"0001-01-01T00:00:00"}}}
            """
        },
        {
            new InternalStatsState { Data = { ["Deaths"] = 4 }, SlowFrameRatio = { [3] = 12 } },
            """
            {"Data":{"Deaths":4},"SlowFrameRatio":{"3":12},"CumulativeIncome":0,"CumulativeExpense":0,"AdWatchedCount":0,
            "RewardedAdWatchedCount":0,"InterstitialAdWatchedCount":0,"RewardedAdLastWatchedAtCampaignLevel":0}
            """
        },
        {
            new PromoCharactersState { ShowLog = { [5] = new CharacterId("Quillon") } },
            """{"ShowLog":{"5":"Quillon"}}"""
        },
    };

    [Fact]
    public void An_empty_game_writes_every_member_that_is_there()
    {
        var text = Json.Compact(EmptyGame);

        Assert.Equal(text, Json.Write(new GameState()));
        Assert.Equal(text, Json.Write(Json.Read<GameState>(text)));
    }

    [Theory]
    [MemberData(nameof(Records), DisableDiscoveryEnumeration = true)]
    public void Records_are_written_in_their_stored_form_and_read_back(object record, string text)
    {
        var compact = Json.Compact(text);

        Assert.Equal(compact, Json.Write(record));
        Assert.Equal(compact, Json.Write(Json.Read(compact, record.GetType())));
    }

    [Fact]
    public void A_game_of_an_older_version_lacks_what_came_later()
    {
        var game = Json.Read<GameState>("""
            {"ClientVersion":"3.19.0","Retired":{"Amount":5},"QualityLevel":2,"CampaignProgress":{"LastCompletedLevelLoot":[]},
            "CharacterSet":{"Characters":[{"Skills":[{"Id":"WebShot"}],"Id":"Velkar"}]}}
            """);

        Assert.Equal(("3.19.0", QualityLevel.High), (game.ClientVersion, game.QualityLevel));
        Assert.Equal(0, game.CampaignProgress.CurrentLevel);
        Assert.Null(game.DistrictSet);
        Assert.Null(game.CharacterSet.CharacterHealthSet);
        Assert.Equal(0, game.CharacterSet.Characters[0].Skills[0].Level.Value);
        Assert.DoesNotContain("Retired", Json.Write(game));
    }
}
