namespace Skyline.Tests.App.Migration;

/// <summary>Games as older versions saved them.</summary>
internal static class SavedGames
{
    /// <summary>Before gadgets, skins, the squad, encounters and side missions.</summary>
    public const string From3X10 = """
        {
          "DeviceId": "0f8fad5b-d9cb-469f-a165-70867728950e", "ClientVersion": "3.10.2", "CreatedAt": "2029-03-01T10:00:00Z",
          "Inventory": {
            "Cash": { "Amount": 1250 }, "HeroTokens": { "Amount": 7 }, "AdTokens": { "Amount": 0 },
            "CharacterShards": [], "Chests": [{ "ChestId": "Street", "Amount": 2 }],
            "CharacterParts": [{ "CharacterId": "Valdric", "Amount": 40 }]
          },
          "Player": { "Nickname": "Player" },
          "CampaignProgress": { "CurrentLevel": 7, "LastCompletedLevelLoot": [], "LastCompletedLevelCasesReward": [] },
          "CharacterSet": {
            "SelectedCharacter": "Quillon", "PreviousSelectedCharacter": "Velkar",
            "Characters": [
              { "Id": "Velkar", "Level": 4, "TemporarySkills": [], "Skills": [
                { "Id": "VelkarAttack", "Level": 1 }, { "Id": "WebShot", "Level": 1 }, { "Id": "VelkarWebSwing", "Level": 1 }] },
              { "Id": "Quillon", "Level": 3, "TemporarySkills": [], "Skills": [{ "Id": "QuillonAttack", "Level": 1 }] }],
            "TemporaryCharacters": []
          },
          "OfferSet": { "Offers": [], "AcceptLog": {} },
          "NotConsumedContent": { "ChestDropResults": [] },
          "CampaignStats": { "LevelInSession": 3 },
          "TutorialProgress": { "CompletedSequences": ["FirstFight"] },
          "DailyRewards": { "ClaimedCount": 0, "Timer": {} },
          "InternalStats": { "Data": {}, "SlowFrameRatio": {}, "CumulativeIncome": 5000 },
          "PromoCharacters": { "ShowLog": {} },
          "LootBoxProgressState": {}
        }
        """;

    /// <summary>
    /// Before lasting health, skins of a later kind and progressions; boxes were opened that have since been laid out anew.
    /// </summary>
    public const string From3X19 = """
        {
          "ClientVersion": "3.19.0",
          "Inventory": {
            "Cash": { "Amount": 10 }, "HeroTokens": { "Amount": 0 }, "AdTokens": { "Amount": 0 },
            "CharacterShards": [], "Chests": [], "CharacterParts": []
          },
          "Player": { "Nickname": "Player", "Tags": { "Suspect": true } },
          "CampaignProgress": { "CurrentLevel": 5, "LastCompletedLevelLoot": [], "LastCompletedLevelCasesReward": [] },
          "EncounterProgress": { "CompleteAmount": 4 },
          "SideMissionProgress": { "LastCompletedLevelCasesReward": [] },
          "CharacterSet": {
            "SelectedCharacter": "Velkar", "PreviousSelectedCharacter": "Velkar",
            "Characters": [
              { "Id": "Velkar", "Level": 2, "TemporarySkills": [], "Skills": [{ "Id": "VelkarAttack", "Level": 1 }],
                "GadgetSet": {
                  "EquippedGadgets": ["VelkarGadgetWebShot"],
                  "Gadgets": [{ "Id": "VelkarGadgetWebShot", "Skills": [{ "Id": "Velkar_Gadget_WebShot_Shot", "Level": 1 }] }]
                } }],
            "TemporaryCharacters": []
          },
          "HeroesSquad": { "Members": [{ "CharacterId": "Velkar" }] },
          "OfferSet": { "Offers": [], "AcceptLog": {} },
          "NotConsumedContent": { "ChestDropResults": [] },
          "CampaignStats": {},
          "TutorialProgress": { "CompletedSequences": [], "CompletedEvents": [] },
          "DailyRewards": { "Timer": {} },
          "InternalStats": { "Data": {}, "SlowFrameRatio": {} },
          "CharacterUnlock": { "UnlockSequence": { "Id": "Main", "Sequence": [] } },
          "PromoCharacters": { "ShowLog": {} },
          "LootBoxProgressState": { "OpenedChest": { "City": [1, 2, 3] }, "OpenedGraffiti": { "City": [4] } },
          "ShopState": {}
        }
        """;

    /// <summary>With the first progressions, and with skins that are one skin today.</summary>
    public const string From3X24 = """
        {
          "ClientVersion": "3.24.0",
          "Inventory": {
            "Cash": { "Amount": 10 }, "HeroTokens": { "Amount": 0 }, "AdTokens": { "Amount": 0 },
            "CharacterShards": [], "Chests": [], "CharacterParts": []
          },
          "Player": { "Nickname": "Player", "Tags": {} },
          "CampaignProgress": { "CurrentLevel": 5, "LastCompletedLevelLoot": [], "LastCompletedLevelCasesReward": [] },
          "EncounterProgress": {},
          "SideMissionProgress": { "LastCompletedLevelCasesReward": [] },
          "CharacterSet": {
            "SelectedCharacter": "Quillon", "PreviousSelectedCharacter": "Quillon",
            "CharacterHealthSet": [{ "Id": "Quillon", "HealthNormalized": 0.5 }],
            "Characters": [
              { "Id": "Quillon", "Level": 6, "TemporarySkills": [], "Skills": [{ "Id": "QuillonAttack", "Level": 1 }],
                "GadgetSet": { "EquippedGadgets": [], "Gadgets": [] },
                "SkinSet": {
                  "SelectedSkin": "quillon_default_red",
                  "Skins": [{ "Id": "quillon_default" }, { "Id": "quillon_default_red" }, { "Id": "quillon_default_yellow" }]
                } }],
            "TemporaryCharacters": []
          },
          "CharacterSkinUnlockerSet": { "GoalUnlockers": [], "ProgressionRewardUnlockers": [] },
          "HeroesSquad": { "Members": [{ "CharacterId": "Quillon" }] },
          "OfferSet": { "Offers": [], "AcceptLog": {} },
          "NotConsumedContent": { "ChestDropResults": [] },
          "CampaignStats": {},
          "TutorialProgress": { "CompletedSequences": [], "CompletedEvents": [] },
          "DailyRewards": { "Timer": {} },
          "InternalStats": { "Data": {}, "SlowFrameRatio": {} },
          "CharacterUnlock": { "UnlockSequence": { "Id": "Main", "Sequence": [] } },
          "PromoCharacters": { "ShowLog": {} },
          "LootBoxProgressState": { "OpenedChest": { "City": [1, 2] }, "OpenedGraffiti": {} },
          "ShopState": {},
          "DistrictProgressionSet": {
            "Districts": [{ "DistrictId": "Business", "Experience": 0, "CollectedRewardsLog": [],
              "Counters": [{ "Id": "ChestProgressionCounter", "Current": 2 }] }]
          }
        }
        """;

    /// <summary>In the middle of a chain of side missions, before districts had records of their own.</summary>
    public const string From3X27 = """
        {
          "ClientVersion": "3.27.1",
          "Inventory": {
            "Cash": { "Amount": 10 }, "HeroTokens": { "Amount": 0 }, "AdTokens": { "Amount": 0 },
            "CharacterShards": [], "Chests": [], "CharacterParts": []
          },
          "Player": { "Nickname": "Player", "Tags": {} },
          "CampaignProgress": { "CurrentLevel": 9, "LastCompletedLevelLoot": [], "LastCompletedLevelCasesReward": [] },
          "EncounterProgress": {},
          "SideMissionProgress": {
            "SequenceCompleteAmountSet": { "GeneratorSide": 2, "CourierSide": 3 },
            "MissionsAttemptAmountSet": { "GeneratorSide": [1, 1, 4] },
            "LastCompletedLevelCasesReward": [], "CurrentSideMissionChainId": "GeneratorSide", "ProposedSideMissionChains": ["CourierSide"],
            "CurrentLevel": 5
          },
          "CharacterSet": {
            "SelectedCharacter": "Velkar", "PreviousSelectedCharacter": "Velkar",
            "CharacterHealthSet": [{ "Id": "Velkar", "HealthNormalized": 1.0 }],
            "Characters": [
              { "Id": "Velkar", "Level": 10, "TemporarySkills": [], "Skills": [{ "Id": "VelkarAttack", "Level": 1 }],
                "GadgetSet": { "EquippedGadgets": [], "Gadgets": [] },
                "SkinSet": { "SelectedSkin": "velkar_default", "Skins": [{ "Id": "velkar_default" }] } }],
            "TemporaryCharacters": []
          },
          "CharacterSkinUnlockerSet": { "GoalUnlockers": [], "ProgressionRewardUnlockers": [] },
          "HeroesSquad": { "Members": [{ "CharacterId": "Velkar" }] },
          "OfferSet": { "Offers": [], "AcceptLog": {} },
          "NotConsumedContent": { "ChestDropResults": [] },
          "CampaignStats": {},
          "TutorialProgress": { "CompletedSequences": [], "CompletedEvents": [] },
          "DailyRewards": { "Timer": {} },
          "InternalStats": { "Data": {}, "SlowFrameRatio": {} },
          "CharacterUnlock": { "UnlockSequence": { "Id": "Main", "Sequence": [] } },
          "PromoCharacters": { "ShowLog": {} },
          "LootBoxProgressState": { "OpenedChest": { "City": [1, 2] }, "OpenedGraffiti": {} },
          "ShopState": {},
          "DistrictProgressionSet": {
            "Districts": [{ "DistrictId": "Business", "Experience": 900, "CollectedRewardsLog": [], "Counters": [] }]
          },
          "TimerSetState": { "CharacterUnlockTimers": [] },
          "MissionChainState": { "IsSideMissionChainActive": true, "CollectedProgressionExperience": 120 }
        }
        """;

    /// <summary>Complete: it holds one of each record, with every member that is not null.</summary>
    public const string From3X28 = """
        {
          "DeviceId": "0f8fad5b-d9cb-469f-a165-70867728950e", "ApplicationStore": 0, "ClientVersion": "3.28.0",
          "IsWelcomeChestShown": true, "IsNewFeatureScreenShown": true, "IsProgressionUnlockShownAfterMigration": true,
          "IsNeedShowProgressionPopup": false, "LevelsDatabaseId": "Main", "CreatedAt": "2030-01-01T12:00:00Z",
          "Inventory": {
            "Cash": { "Amount": 300 }, "HeroTokens": { "Amount": 0 }, "AdTokens": { "Amount": 0 },
            "CharacterShards": [], "Chests": [{ "ChestId": "Street", "Amount": 2 }],
            "CharacterParts": [{ "CharacterId": "Valdric", "Amount": 40 }]
          },
          "Player": { "Nickname": "Player", "Tags": {} },
          "CampaignProgress": {
            "CurrentLevel": 9, "LastCompletedLevelLoot": [], "LastCompletedLevelCasesReward": [], "IsLastCompletedLevelBoss": false,
            "LastCompletedLevelCompleteScreenType": 0, "CasesMetaGameShownCount": 0, "BossCasesMetaGameShownCount": 0
          },
          "EncounterProgress": { "ActivationAmount": 3, "CompleteAmount": 2 },
          "SideMissionProgress": {
            "SequenceCompleteAmountSet": { "CourierSide": 3 }, "MissionsAttemptAmountSet": { "CourierSide": [1, 1, 4] },
            "LastCompletedLevelCasesReward": [], "ProposedSideMissionChains": [], "CasesMetaGameShownCount": 0, "CurrentLevel": 5
          },
          "CharacterSet": {
            "SelectedCharacter": "Velkar", "PreviousSelectedCharacter": "Velkar",
            "CharacterHealthSet": [{ "Id": "Velkar", "HealthNormalized": 1.0 }],
            "Characters": [
              { "Id": "Velkar", "Level": 1, "TemporarySkills": [], "Skills": [{ "Id": "VelkarAttack", "Level": 1 }],
                "GadgetSet": {
                  "EquippedGadgets": ["VelkarGadgetWebShot"],
                  "Gadgets": [{ "Id": "VelkarGadgetWebShot", "Skills": [{ "Id": "Velkar_Gadget_WebShot_Shot", "Level": 1 }] }]
                },
                "SkinSet": { "SelectedSkin": "velkar_default", "Skins": [{ "Id": "velkar_default" }] } }],
            "TemporaryCharacters": []
          },
          "CharacterSkinUnlockerSet": {
            "GoalUnlockers": [{ "CharacterSkinId": "velkar_punk", "Goal": { "Current": 4 } }],
            "ProgressionRewardUnlockers": [{ "CharacterSkinId": "velkar_city", "CanUnlock": false }]
          },
          "HeroesSquad": { "Members": [{ "CharacterId": "Velkar" }] },
          "OfferSet": {
            "Offers": [{
              "Id": "StarterPack", "Timer": { "IsStarted": true, "StartTime": "2030-01-01T12:00:00Z", "Duration": "1.00:00:00" },
              "IsForciblyShown": true
            }],
            "AcceptLog": { "StarterPack": { "Count": 1, "LastTimestamp": "2030-01-01T12:00:00Z" } }
          },
          "NotConsumedContent": { "ChestDropResults": [] },
          "CampaignStats": { "LevelInSession": 0 },
          "TutorialProgress": { "CompletedEvents": [], "CompletedSequences": ["FirstFight"] },
          "DailyRewards": {
            "ClaimedCount": 1, "Timer": { "IsStarted": true, "StartTime": "2030-01-01T12:00:00Z", "Duration": "20:00:00" }
          },
          "InternalStats": {
            "Data": {}, "SlowFrameRatio": {}, "CumulativeIncome": 300, "CumulativeExpense": 0, "AdWatchedCount": 0,
            "RewardedAdWatchedCount": 0, "InterstitialAdWatchedCount": 0, "RewardedAdLastWatchedAtCampaignLevel": 0
          },
          "CharacterUnlock": {
            "UnlockSequence": {
              "Id": "Main",
              "Sequence": [{
                "CharacterId": "Quillon", "CampaignLevelRequired": 3, "CharacterPartsRequired": 100, "CharacterPartsLevelReward": 34,
                "BoostPercent": 0.2
              }]
            }
          },
          "PromoCharacters": { "ShowLog": {} },
          "LootBoxProgressState": { "OpenedChest": { "City": [1, 2] }, "OpenedGraffiti": {} },
          "ShopState": { "AdRefreshTime": "2030-01-01T12:00:00Z" },
          "DistrictSet": { "Districts": [{ "DistrictId": "Business", "IsTrackAnnounced": true }] },
          "DistrictProgressionSet": {
            "Districts": [{
              "DistrictId": "Business", "Experience": 900, "CollectedRewardsLog": [{ "RewardLevel": 1, "IsAlternateReward": false }],
              "Counters": [{ "Id": "ChestProgressionCounter", "Current": 2 }], "ProgressionScreenShown": true
            }]
          },
          "TimerSetState": { "CharacterUnlockTimers": [{ "CharacterId": "Quillon", "AdRefreshTime": "2030-01-01T12:00:00Z" }] },
          "MissionChainState": { "IsSideMissionChainActive": false, "CollectedProgressionExperience": 0 },
          "PremiumSubscription": {
            "DailyRewardTimer": { "IsStarted": true, "StartTime": "2030-01-01T12:00:00Z", "Duration": "20:00:00" }
          }
        }
        """;
}
