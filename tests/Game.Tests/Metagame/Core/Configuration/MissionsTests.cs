/*
 * Looks up chests, cases, encounter skips, web handle sizes and enemy levels in one small JSON
 * document and compares the answers. Provider holds that document for the whole class: Campaign is
 * built from it once, while the other tests build their own configuration object on top of it.
 * MissingChest and Case reduce a campaign lookup to a message or a number that can be compared.
 * One test writes through to the shared document, and no other test here reads the value it
 * changes.
 */
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Enemies;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Missions;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Info;
using Skyline.Utilities.Randomness;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class MissionsTests
{
    /// <summary>
    /// The two case sets differ only in their amount, 1 or 2, so the amount tells which set was
    /// handed out. The boss set is left empty so that a boss lookup fails at a level where the
    /// regular one succeeds.
    /// </summary>
    private static readonly Configured Provider = new(
        """
        {
          "GameFeatures": {},
          "Campaign": {
            "ChestRewardSet": [{ "CampaignLevel": 1, "ChestId": "Street" }, { "CampaignLevel": 5, "ChestId": "Golden" }],
            "BossChestRewardSet": [],
            "CaseRewardSet": [
              { "Rewards": [{ "Content": { "$type": "ResourceContent", "Resource": { "$type": "Cash", "Amount": 1 } } }] },
              { "Rewards": [{ "Content": { "$type": "ResourceContent", "Resource": { "$type": "Cash", "Amount": 2 } } }] }]
          },
          "EncounterMissionConfig": { "SkipConfig": [{ "CampaignMissionType": 3, "DistanceToCampaignMissionPoint": 60 }] },
          "CarChaseMissionConfig": {
            "MissionCarSearchDistance": 40, "DefaultCarColliderSize": 5,
            "OverrideWebHandleSizeForCharacter": [{ "CharacterId": "Velkar", "Size": 7 }]
          },
          "EnemySet": [{
            "Units": ["Thug", "Bandit"],
            "StatSet": [
              { "CampaignLevel": 2, "EnemyLevel": 1 }, { "CampaignLevel": 10, "EnemyLevel": 2 }, { "CampaignLevel": 20, "EnemyLevel": 3 }
            ]
          }]
        }
        """);

    /// <summary>
    /// Static fields are initialised in the order they are written, so Provider has to stay above
    /// or this would receive null.
    /// </summary>
    private static readonly CampaignConfiguration Campaign =
        new(Provider, new GameFeaturesConfiguration(Provider), new DynamicRewardConfiguration(Provider));

    [Fact]
    public void A_level_gets_the_chest_of_the_last_step_it_reaches()
    {
        // Steps start at levels 1 and 5. Level 4 still belongs to the first, 99 keeps the last,
        // and 0 lies before both, which is an error.
        Assert.Equal("Street", Campaign.GetChestReward(4, isBossLevel: false));
        Assert.Equal("Golden", Campaign.GetChestReward(99, isBossLevel: false));
        Assert.Equal("Can't find CampaignChestRewardConfig for regular campaign level 0", MissingChest(0, isBossLevel: false));
        Assert.Equal("Can't find CampaignChestRewardConfig for boss campaign level 4", MissingChest(4, isBossLevel: true));
    }

    [Fact]
    public void Each_showing_of_the_cases_gets_its_own_until_they_run_out()
    {
        // Showings count from 1, so 0 is refused. The third has no set of its own, so only the
        // range of its result can be asserted.
        Assert.Equal([1, 2], new[] { Case(1), Case(2) });
        Assert.InRange(Case(3), 1, 2);
        Assert.Equal("metaGameShownCount", Assert.ThrowsAny<ArgumentException>(() => Case(0)).ParamName);
    }

    [Fact]
    public void Encounters_give_way_to_some_missions_only()
    {
        var encounters = new EncounterMissionConfiguration(Provider);

        Assert.True(encounters.CanSkipForCampaignMission(MissionType.ChaseCar));
        Assert.Equal(60, encounters.GetDistanceToCampaignMissionForSkip(MissionType.ChaseCar));
        Assert.False(encounters.CanSkipForCampaignMission(MissionType.Fight));
        Assert.Equal(-1, encounters.GetDistanceToCampaignMissionForSkip(MissionType.Fight));
    }

    [Fact]
    public void A_car_has_a_web_handle_of_a_size_for_each_hero()
    {
        var chase = new CarChaseMissionConfiguration(Provider);

        // Velkar has an override of 7. Quillon has none and falls back to DefaultCarColliderSize,
        // 5.
        Assert.Equal((7, 5), (chase.GetWebHandleSizeForCharacter(new("Velkar")), chase.GetWebHandleSizeForCharacter(new("Quillon"))));
        // The setter changes the configuration held by Provider, not just this object: a second
        // object built from it reads 60, although the document says 40.
        chase.MissionCarSearchDistance = 60;
        Assert.Equal(60, new CarChaseMissionConfiguration(Provider).MissionCarSearchDistance);
    }

    /// <summary>
    /// A step applies from its own level on: 9 is still under the step at 10, 10 reaches it, and
    /// 500 keeps the last one, from 20.
    /// </summary>
    [Theory]
    [InlineData(9, 1)]
    [InlineData(10, 2)]
    [InlineData(500, 3)]
    public void Enemies_grow_with_the_campaign(int campaignLevel, int enemyLevel) =>
        Assert.Equal(enemyLevel, new EnemyConfiguration(Provider).GetLevel(new("Bandit"), campaignLevel));

    [Fact]
    public void An_enemy_that_comes_before_its_first_step_is_an_error() =>
        Assert.Equal(
            "Can't find EnemyStatsConfig for campaign level 1",
            Assert.Throws<ConfigurationException>(() => new EnemyConfiguration(Provider).GetStats(new("Thug"), 1)).Message);

    /// <summary>
    /// Goes through the price lookup, so that path is shown to fail with the same kind of message.
    /// Assert.Throws accepts exactly ConfigurationException, not a derived type.
    /// </summary>
    private static string MissingChest(int level, bool isBossLevel) =>
        Assert.Throws<ConfigurationException>(() => Campaign.GetChestRewardPrice(level, isBossLevel)).Message;

    private static int Case(int shownCount) =>
        ((ResourceContent)Campaign.GetCaseReward(1, shownCount, false, RandomServiceProvider.GetDefault()).Single().Content)
            .Resource.Amount;
}
