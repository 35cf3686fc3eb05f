using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Prices;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Campaign;

namespace Skyline.Tests.Metagame.Features;

public sealed class ProgressTests : IDisposable
{
    private static readonly SideMissionChainId Chain = new("Courier");

    private readonly MetagameFixture _stage = SampleGame.Start();

    public ProgressTests() => _stage.NewGame();

    private CampaignProgress Campaign => _stage.Get<ICampaignProgressProvider>().Get();

    private SideMissionProgress SideMissions => _stage.Get<ISideMissionProgressProvider>().Get();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_new_player_has_no_rewards_to_collect()
    {
        Assert.Equal((1, 0), (Campaign.CurrentLevel, Campaign.LevelsCompleted));
        Assert.Empty(Campaign.LastRegularReward);
        Assert.Same(ResourcePrice.Zero, Campaign.LastChestRewardPrice);
        Assert.Equal("Complete at least one level", Assert.Throws<InvalidOperationException>(() => Campaign.LastChestReward).Message);
    }

    [Fact]
    public void A_finished_level_keeps_its_loot_and_fills_the_cases_of_its_kind()
    {
        IContent[] loot = [Cash(50), new SkillContent(SampleGame.Left, 1), Cash(25)];

        Campaign.CompleteLevel(loot, isBoss: false, CompleteScreenType.Cases);

        Assert.Equal([typeof(SkillContent), typeof(ResourceContent)], Campaign.LastRegularReward.Select(item => item.Content.GetType()));
        Assert.Equal(
            (75, 0),
            (Campaign.GetLastRegularResourceReward<Cash>().Amount, Campaign.GetLastRegularResourceReward<HeroToken>().Amount));
        Assert.Equal((1, 50), (Campaign.CasesMetaGameShownCount, CashIn(Campaign.LastCasesReward)));

        Campaign.CompleteLevel([], isBoss: true, CompleteScreenType.Skills);
        Assert.Equal((1, 0), (Campaign.CasesMetaGameShownCount, Campaign.BossCasesMetaGameShownCount));
        Assert.Empty(Campaign.LastCasesReward);

        Campaign.CompleteLevel([], isBoss: true, CompleteScreenType.Cases);
        Assert.Equal((1, 500), (Campaign.BossCasesMetaGameShownCount, CashIn(Campaign.LastCasesReward)));
    }

    [Fact]
    public void Side_missions_count_starts_and_completions_for_each_chain()
    {
        SideMissions.SelectChain(Chain);
        SideMissions.SpawnMission(Chain, 2);
        Assert.Equal([0, 0, 1, 0], Enumerable.Range(0, 4).Select(mission => SideMissions.GetSpawnAmount(Chain, mission)));
        Assert.Equal(0, SideMissions.GetSpawnAmount(new("Other"), 0));

        SideMissions.CompleteMission(Chain);
        SideMissions.CompleteMission(Chain);
        Assert.Equal((2, null, Chain, Chain), (
            SideMissions.GetCompleteMissionAmount(Chain), SideMissions.CurrentChainId, SideMissions.LastCompletedChainId,
            SideMissions.LastAcceptedChainId));

        Campaign.SetLevel(7);
        var levels = _stage.Get<ICampaignLevelProvider>();
        Assert.Equal((7, 6, 9), (levels.CurrentLevel, levels.LevelsCompleted, levels.CurrentCampaignPlusSideLevel));

        SideMissions.PrepareCaseMetaShow();
        SideMissions.PrepareCaseMetaShow();
        Assert.Equal(40, CashIn(SideMissions.LastCasesReward));

        SideMissions.ResetAllProgress();
        Assert.Equal((0, 1), (SideMissions.GetCompleteMissionAmount(Chain), SideMissions.GetSpawnAmount(Chain, 2)));
    }

    private static ResourceContent Cash(int amount) => new(new Cash(amount));

    private static int CashIn(IEnumerable<ContentItem> items) => ((ResourceContent)items.Single().Content).Resource.Amount;
}
