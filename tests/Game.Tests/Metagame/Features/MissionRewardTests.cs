using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Tests.Metagame.Features;

public sealed class MissionRewardTests : IDisposable
{
    private readonly MetagameFixture _stage = SampleGame.Start();
    private readonly Inventory _inventory;

    public MissionRewardTests() => _inventory = _stage.NewGame().Inventory;

    private int Parts => _inventory.GetCharacterParts(SampleGame.Bob).Amount;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_campaign_goes_on_after_each_mission_and_gives_what_it_held()
    {
        var campaign = _stage.Get<ICampaignService>();
        _stage.Mission.Reward = [Cash(50), new SkillContent(SampleGame.Left, 1), Cash(25)];
        _stage.Mission.CompleteScreenType = CompleteScreenType.Cases;

        campaign.CompleteLevel();
        Assert.Equal((2, 225, 0), (_stage.Get<ICampaignLevelProvider>().CurrentLevel, _inventory.Cash.Amount, Parts));
        Assert.True(_stage.Get<ICharacterProvider>().Get(SampleGame.Ann).HasSkill(SampleGame.Left));
        Assert.Equal(150, campaign.MultiplyLastRegularCashReward(3).Amount);

        Assert.Equal(50, CashOf(campaign.CollectLastCaseReward(0)));
        Assert.Equal(0, CashOf(campaign.CollectLastCaseReward(1)));
        Assert.ThrowsAny<ArgumentException>(() => campaign.CollectLastCaseReward(-1));
        Assert.Equal(375, _inventory.Cash.Amount);

        campaign.FailLevel();
        Assert.Equal((3, 425, 4), (_stage.Get<ICampaignLevelProvider>().CurrentLevel, _inventory.Cash.Amount, Parts));
        Assert.Equal(2, _stage.Get<ICampaignStatsProvider>().GetLevelInSession());
    }

    [Fact]
    public void Side_missions_and_encounters_give_their_reward_and_parts_of_the_next_hero()
    {
        _stage.Saved.CampaignProgress.CurrentLevel = 3;
        var sideMissions = _stage.Get<ISideMissionProgressService>();
        var encounters = _stage.Get<IEncounterService>();

        sideMissions.SpawnMission("Courier", 0);
        sideMissions.CompleteMission("Courier", hasCompleteScreen: true, [Cash(5)]);
        sideMissions.CompleteMission("Courier", hasCompleteScreen: false, [Cash(5)]);
        encounters.ActivateEncounter();
        encounters.CompleteEncounter(hasCompleteScreen: true, [Cash(5)]);

        Assert.Equal((115, 8), (_inventory.Cash.Amount, Parts));
        Assert.Equal((1, 1), (sideMissions.GetSpawnAmount("Courier", 0), encounters.CurrentEncounterActivationId));
        var chain = new SideMissionChainId("Courier");
        Assert.True(sideMissions.CheckChainIsComplete(chain, 2) && !sideMissions.CheckChainIsComplete(chain, 3));
        Assert.False(sideMissions.CheckChainIsComplete(new("Other"), 0));

        sideMissions.PrepareMetaShow(CompleteScreenType.Skills);
        Assert.Equal(0, CashOf(sideMissions.CollectLastCaseReward(0)));
        sideMissions.PrepareMetaShow(CompleteScreenType.Cases);
        Assert.Equal(30, CashOf(sideMissions.CollectLastCaseReward(0)));
    }

    private static ResourceContent Cash(int amount) => new(new Cash(amount));

    private static int CashOf(ContentItem item) => ((ResourceContent)item.Content).Resource.Amount;
}
