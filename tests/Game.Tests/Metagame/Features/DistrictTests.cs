using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Districts;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Metrics;
using Skyline.Metagame.Features.Skills;
using Skyline.Ui.Hud;

namespace Skyline.Tests.Metagame.Features;

public sealed class DistrictTests : IDisposable
{
    private static readonly DistrictId Docks = new("Docks");
    private static readonly DistrictId Hills = new("Hills");

    private readonly MetagameFixture _stage = SampleGame.Start();
    private readonly Game _game;
    private readonly IDistrictProgressionService _service;
    private readonly List<string> _heard = [];

    public DistrictTests()
    {
        _game = _stage.NewGame();
        _game.State.CampaignProgress.CurrentLevel = 2;
        _stage.Begin();
        _service = _stage.Get<IDistrictProgressionService>();

        var signals = _stage.Signals;
        signals.Subscribe<DistrictProgressionCounterExperienceEarnedSignal>(
            signal => _heard.Add($"{signal.ProgressionCounterId} +{signal.ExperienceEarned}"));
        signals.Subscribe<DistrictProgressionExperienceChangedSignal>(
            signal => _heard.Add($"{signal.OldExperience}>{signal.NewExperience}"));
        signals.Subscribe<DistrictProgressionLevelChangedSignal>(signal => _heard.Add($"level {signal.OldLevel}>{signal.NewLevel}"));
        signals.Subscribe<DistrictProgressionRewardCollectedSignal>(
            signal => _heard.Add($"reward {signal.Level} {signal.Reward.GetType().Name}"));
    }

    private DistrictProgression Progression => _stage.Get<IDistrictProgressionProvider>().GetProgression(Docks);

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Deeds_in_a_district_raise_its_level_up_to_the_last()
    {
        Write(new KillEnemyMetric(Docks));
        Mission(Docks);
        Mission(Docks);
        Write(new KillEnemyMetric(Docks));

        Assert.Equal(
            "Enemies +50, 0>50, Missions +400, 50>450, level 0>2, Missions +400, 450>500, level 2>3, Enemies +50",
            string.Join(", ", _heard));
        Assert.Equal((500, true), (Progression.Experience, Progression.LevelInfo.IsMaxLevel));
        Assert.Equal([2, 2, 0], Progression.AllCounters.Select(counter => counter.Current));
        Assert.Equal(
            "Cannot find counter with id Cats",
            Assert.Throws<InvalidOperationException>(() => Progression.GetCounter(new("Cats"))).Message);
    }

    [Fact]
    public void A_closed_district_counts_nothing_and_a_closed_progression_no_experience()
    {
        Write(new KillEnemyMetric(Hills), new OpenLootBoxMetric(LootBoxType.Graffiti, Docks));
        Write(new CompleteMissionMetric(MissionFamily.Campaign, MissionType.Fight, HasRewardScreen: false, Docks));
        _game.State.CampaignProgress.CurrentLevel = 1;
        Write(new KillEnemyMetric(Docks), new OpenLootBoxMetric(LootBoxType.Chest, Docks));

        Assert.Empty(_heard);
        Assert.Equal((0, 1), (Progression.Experience, Progression.AllCounters[0].Current));
        Assert.Equal([true, false], _stage.Get<IDistrictProvider>().GetAllDistricts().Select(district => district.IsUnlocked));
        Assert.All(
            _stage.Get<IDistrictProgressionProvider>().GetProgression(Hills).AllCounters, counter => Assert.Equal(0, counter.Current));

        _stage.Get<ICampaignService>().CompleteLevel();
        _stage.Get<ICampaignService>().CompleteLevel();
        Assert.Empty(_heard);
    }

    [Fact]
    public void Rewards_are_collected_in_their_order_and_never_given_twice()
    {
        Assert.Equal(
            "Can't collect current reward now.",
            Assert.Throws<InvalidOperationException>(() => _service.CollectCurrentReward(Docks)).Message);
        Mission(Docks);
        _heard.Clear();

        _service.CollectCurrentReward(Docks);
        Assert.Equal(2, _service.FindNextUncollectedHighlightedReward(Docks)!.Level);
        _stage.Get<IContentModel>().ApplyContent(_game, new CharacterSkinContent(new("ann_gold")));
        Assert.Null(_service.FindNextUncollectedHighlightedReward(Docks));
        _service.CollectCurrentReward(Docks);

        Assert.Equal(["reward 1 ResourceContent", "reward 2 ResourceContent"], _heard);
        Assert.Equal(130, _game.Inventory.Cash.Amount);
        Assert.Equal([false, true], Progression.CollectedRewardsLog.Select(entry => entry.IsAlternateReward));
        Assert.IsType<ResourceContent>(_service.GetAllRewards(Docks)[1].RewardContent!.Content);
    }

    [Fact]
    public void A_reward_that_cannot_be_granted_can_still_be_collected_later()
    {
        Mission(Docks);
        Mission(Docks);
        _service.CollectCurrentReward(Docks);
        _service.CollectCurrentReward(Docks);
        SkillId[] all = [SampleGame.Left, SampleGame.Right, SampleGame.Top];
        _stage.Get<IContentModel>().ApplyContent(_game, all.Select(id => new SkillContent(id, 1)));

        Assert.Throws<InvalidOperationException>(() => _service.CollectCurrentReward(Docks));

        Assert.Equal((3, false), (Progression.CurrentRewardLevel, Progression.IsAllRewardsCollected));
        _stage.Saved.CharacterSet.Characters[0].Skills.RemoveAll(skill => skill.Id == SampleGame.Top);
        _stage.Get<ISkillFactory>().Remove(SampleGame.Top);
        Assert.Equal("Top", Assert.IsType<SkillContent>(_service.CollectCurrentReward(Docks)).SkillId);
        Assert.Equal(
            "Can't get current reward. All rewards has been collected.",
            Assert.Throws<InvalidOperationException>(() => _service.CollectCurrentReward(Docks)).Message);
    }

    [Fact]
    public void A_hero_for_whom_an_older_game_paid_cash_joins_after_all()
    {
        var levels = _stage.Get<IDistrictProgressionConfigProvider>().Get(Docks).Levels;
        levels[0].MainRewardContent = new ContentItem(new CharacterContent(SampleGame.Bob, 1), Rarity.Common);
        levels[1].MainRewardContent = new ContentItem(new CharacterContent(SampleGame.Cid, 1), Rarity.Common);
        _game.State.DistrictProgressionSet.Districts[0].CollectedRewardsLog.Add(new(1, isAlternateReward: true));

        _service.GrantMissingRewards();
        _service.GrantMissingRewards();

        Assert.Equal([SampleGame.Ann, SampleGame.Bob], _game.State.CharacterSet.Characters.Select(hero => hero.Id));
    }

    [Fact]
    public void Gains_of_quiet_counters_wait_to_be_shown_with_the_next()
    {
        var shown = 0;
        _stage.Signals.Subscribe<ShowProgressionExperienceSignal>(() => shown++);
        var queue = _stage.Get<IProgressionExperienceNotificationQueue>();

        Write(new KillEnemyMetric(Docks), new KillEnemyMetric(Docks));
        Assert.Equal((0, true), (shown, _game.State.IsNeedShowProgressionPopup));
        Write(new OpenLootBoxMetric(LootBoxType.Chest, Docks));

        Assert.Equal(1, shown);
        List<(int Gain, int Level)> told = [];
        while (queue.TryDequeueSnapshot(out var snapshot))
        {
            told.Add((snapshot.ExperienceDifference, snapshot.After.Level));
        }

        Assert.Equal([(50, 0), (50, 1), (100, 1)], told);
    }

    [Fact]
    public void New_districts_are_added_and_old_ones_kept()
    {
        Mission(Docks);
        _game.State.DistrictSet.Districts.RemoveAt(1);
        _game.State.DistrictProgressionSet.Districts.RemoveAt(1);
        var districts = _stage.Get<IDistrictService>();

        for (var start = 0; start < 2; start++)
        {
            districts.RefreshDistricts();
            districts.RefreshProgressions();
            districts.RefreshProgressionCounters();
        }

        Assert.Equal([Docks, Hills], _game.State.DistrictSet.Districts.Select(district => district.DistrictId));
        Assert.Equal(
            [(400, 3), (0, 3)],
            _game.State.DistrictProgressionSet.Districts.Select(district => (district.Experience, district.Counters.Count)));
    }

    private void Mission(DistrictId district) =>
        Write(new CompleteMissionMetric(MissionFamily.Campaign, MissionType.Fight, HasRewardScreen: true, district));

    private void Write(params IGameMetric[] metrics) => Array.ForEach(metrics, _stage.Get<IGameMetricWriter>().WriteMetric);
}
