using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Tests.Metagame.Core.Configuration;

namespace Skyline.Tests.Metagame.Features;

/// <summary>A small game: three heroes, a tree of skills, gadgets of two families, and packs to draw from.</summary>
internal static class SampleGame
{
    public static readonly CharacterId Ann = new("Ann");
    public static readonly CharacterId Bob = new("Bob");
    public static readonly CharacterId Cid = new("Cid");

    /// <summary>Ann's tree: Root opens Left and Right, which both open Top.</summary>
    public static readonly SkillId Root = new("Root");
    public static readonly SkillId Left = new("Left");
    public static readonly SkillId Right = new("Right");
    public static readonly SkillId Top = new("Top");

    private const string Free = """{ "$type": "ResourcePrice", "Resources": [] }""";

    public static MetagameFixture Start() => new(new Configured(
        $$"""
        {
          "StartGameContentPackId": "Start",
          "GameSettings": { "FirstCampaignLevel": 1 },
          "GameFeatures": {
            "CheapSkillPriceMultiplier": 2, "RewardSkillsPriceRange": { "x": 100, "y": 200 }, "RewardSkillsPriorityOrder": 1
          },
          "PersistentHealthConfig": { "Enabled": true },
          "CharacterSet": [
            { "Id": "Ann", "DefaultSkills": ["Punch"], "DefaultSkin": "ann", "Levels": [
              { "Level": 0, "LevelUpPrice": {{Free}} },
              { "Level": 1, "Stats": [{ "Name": "health", "Value": 10 }], "LevelUpPrice": {{PriceOf(60)}} },
              { "Level": 2, "Stats": [{ "Name": "health", "Value": 20 }], "LevelUpPrice": {{Free}} }] },
            { "Id": "Bob", "DefaultSkills": ["Kick"], "DefaultSkin": "bob", "Levels": [
              { "Level": 0, "LevelUpPrice": {{PriceOf(70)}} },
              { "Level": 1, "LevelUpPrice": {{PriceOf(1)}} },
              { "Level": 5, "LevelUpPrice": {{Free}} }] },
            { "Id": "Cid", "DefaultSkills": [], "DefaultSkin": "cid", "Levels": [
              { "Level": 0, "LevelUpPrice": {{PriceOf(999)}} },
              { "Level": 1, "LevelUpPrice": {{Free}} }] }],
          "CharacterSkinSet": [
            {{Skin("Ann", "ann")}}, {{Skin("Ann", "ann_red")}}, {{Skin("Ann", "ann_blue")}}, {{Skin("Ann", "ann_gold")}},
            {{Skin("Bob", "bob")}}, {{Skin("Cid", "cid")}}],
          "CharacterSkinUnlockerSet": { "Items": [
            { "$type": "CharacterSkinGoalUnlockerConfig", "CharacterSkinId": "ann_red",
              "Goal": { "$type": "KillEnemyGoalConfig", "Target": 2 } },
            { "$type": "CharacterSkinGoalUnlockerConfig", "CharacterSkinId": "ann_blue",
              "Goal": { "$type": "OpenLootBoxGoalConfig", "Target": 1, "LootBoxType": 1, "DistrictId": "Docks" } },
            { "$type": "CharacterSkinProgressionRewardUnlockerConfig", "CharacterSkinId": "ann_gold" },
            { "$type": "CharacterSkinEmptyUnlockerConfig", "CharacterSkinId": "bob" }] },
          "ProgressionCounterSet": { "Items": [
            { "$type": "KillEnemyProgressionCounterConfig", "Id": "Enemies", "IsDeferredExperienceDisplay": true },
            { "$type": "CompleteMissionProgressionCounterConfig", "Id": "Missions", "MissionFamily": 1 },
            { "$type": "OpenLootBoxProgressionCounterConfig", "Id": "Chests", "LootBoxType": 0 }] },
          "DistrictSet": [{ "Id": "Docks", "CampaignLevelRequiredForUnlock": 1 }, { "Id": "Hills", "CampaignLevelRequiredForUnlock": 3 }],
          "DistrictProgressionSet": [{{District("Docks")}}, {{District("Hills")}}],
          "CharacterSkillSet": [
            {{Skill("Ann", "Punch", 10)}}, {{Skill("Ann", "Root", 300, "Left", "Right")}},
            {{Skill("Ann", "Left", 100, "Top")}}, {{Skill("Ann", "Right", 200, "Top")}},
            {{Skill("Ann", "Top", 400)}}, {{Skill("Bob", "Kick", 10)}}, {{Skill("Bob", "Spin", 100)}}, {{Skill("Bob", "Storm", 150)}}],
          "GadgetSet": [
            { "Id": "Hook", "FamilyId": "Ropes", "CharacterId": "Ann", "DefaultSkills": ["Pull"] },
            { "Id": "Net", "FamilyId": "Ropes", "CharacterId": "Ann", "DefaultSkills": ["Catch"] }],
          "GadgetSkillSet": [{{GadgetSkill("Hook", "Pull")}}, {{GadgetSkill("Net", "Catch")}}, {{GadgetSkill("Hook", "Tear")}}],
          "CharacterUnlockSequenceSet": { "DefaultSequenceId": "Main", "Items": [{ "Id": "Main", "Sequence": [
            { "CharacterId": "Bob", "CampaignLevelRequired": 2, "CharacterPartsRequired": 10,
              "CharacterPartsLevelReward": 4, "BoostPercent": 0.25 },
            { "CharacterId": "Cid", "CampaignLevelRequired": 5, "CharacterPartsRequired": 20,
              "CharacterPartsLevelReward": 5, "BoostPercent": 0.5 }] }] },
          "Campaign": {
            "CaseRewardSet": [{ "Rewards": [{ "Content": {{Cash(50)}}, "Rarity": 1 }] }],
            "BossCaseRewardSet": [{ "Rewards": [{ "Content": {{Cash(500)}}, "Rarity": 1 }] }]
          },
          "SideMissionMetaConfig": { "CaseRewardSet": [
            { "Rewards": [{ "Content": {{Cash(30)}}, "Rarity": 1 }] },
            { "Rewards": [{ "Content": {{Cash(40)}}, "Rarity": 1 }] }
          ] },
          "PromoCharacterSet": [{ "CampaignLevel": 4, "CharacterId": "Bob", "OfferId": "BobPack" }],
          "OfferSet": [{ "Id": "BobPack", "IsConstant": true, "ContentPackId": "BobPack", "Price": {{PriceOf(80)}} }],
          "ContentPackSet": [
            { "Id": "BobPack", "DropAll": true, "DropSet": [{ "Rarity": 1, "ContentDrop": [
              { "Weight": 1, "Content": { "$type": "SkillContent", "SkillId": "Spin", "Level": 1 } },
              { "Weight": 1, "Content": { "$type": "CharacterContent", "CharacterId": "Bob", "Level": 5 } }] }] },
            { "Id": "Start", "DropAll": true, "DropSet": [{ "Rarity": 1, "ContentDrop": [
              { "Weight": 1, "Content": { "$type": "CharacterContent", "CharacterId": "Ann", "Level": 1 } },
              { "Weight": 1, "Content": { "$type": "SkillContent", "SkillId": "Root", "Level": 1 } },
              { "Weight": 1, "Content": {{Cash(100)}} }] }] },
            { "Id": "Two", "DropCountSet": [{ "Count": 2, "Weight": 1 }], "DropRaritySet": [{ "Rarity": 4, "Weight": 1 }],
              "DropSet": [{ "Rarity": 4, "ContentDrop": [
              { "Weight": 1, "Content": {{Cash(100)}} },
              { "Weight": 1, "Content": {{Cash(200)}} },
              { "Weight": 0, "Content": { "$type": "ResourceContent", "Resource": { "$type": "AdToken", "Amount": 1 } } },
              { "Weight": 1, "Content": { "$type": "ResourceContent", "Resource": { "$type": "HeroToken", "Amount": 3 } } }] }] }]
        }
        """));

    public static ResourcePrice Price(params IResource[] resources) => new(resources);

    private static string Cash(int amount) =>
        $$"""{ "$type": "ResourceContent", "Resource": { "$type": "Cash", "Amount": {{amount}} } }""";

    private static string PriceOf(int cash) =>
        $$"""{ "$type": "ResourcePrice", "Resources": [{ "$type": "Cash", "Amount": {{cash}} }] }""";

    private static string Skin(string hero, string skin) =>
        $$"""{ "Id": "{{skin}}", "CharacterId": "{{hero}}", "Price": {{PriceOf(40)}} }""";

    /// <summary>Three levels: some cash; a skin, or cash for whoever has it; a skill, or cash for whoever has all.</summary>
    private static string District(string district) => $$"""
        { "DistrictId": "{{district}}", "CampaignLevelRequiredForUnlock": 2,
          "CounterExperienceRewards": [
            { "ProgressionCounterId": "Enemies", "ExperienceReward": 50 },
            { "ProgressionCounterId": "Missions", "ExperienceReward": 400 },
            { "ProgressionCounterId": "Chests", "ExperienceReward": 100 }],
          "Levels": [
            { "Level": 1, "ExperienceRequired": 100, "MainRewardContent": { "Content": {{Cash(10)}} } },
            { "Level": 2, "ExperienceRequired": 250, "IsHighlighted": true,
              "MainRewardContent": { "Content": { "$type": "CharacterSkinProgressionRewardContent", "CharacterSkinId": "ann_gold" } },
              "AlternateRewardContent": { "Content": {{Cash(20)}} } },
            { "Level": 3, "ExperienceRequired": 500, "MainRewardContent": { "Content": { "$type": "CharacterRandomSkillContent" } } }] }
        """;

    private static string Skill(string hero, string skill, int cash, params string[] opened) => $$"""
        { "CharacterId": "{{hero}}", "Id": "{{skill}}", "UnlockSkills": [{{string.Join(',', opened.Select(id => $"\"{id}\""))}}],
          "Levels": [{ "Level": 0, "LevelUpPrice": {{PriceOf(cash)}} }, { "Level": 1, "LevelUpPrice": {{Free}} }] }
        """;

    private static string GadgetSkill(string gadget, string skill) => $$"""
        { "GadgetId": "{{gadget}}", "Id": "{{skill}}", "UnlockSkills": [],
          "Levels": [{ "Level": 0, "LevelUpPrice": {{PriceOf(50)}} }, { "Level": 1, "LevelUpPrice": {{Free}} }] }
        """;
}
