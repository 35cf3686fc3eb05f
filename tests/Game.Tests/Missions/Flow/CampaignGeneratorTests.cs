using System.Numerics;
using Skyline.Configuration.Settings;
using Skyline.Engine.Scenes;
using Skyline.Metagame.Core.Configuration.Economy;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Campaign;
using Skyline.Missions.Flow;
using Skyline.Missions.Flow.Campaign;
using Skyline.Missions.Flow.Construction;
using Skyline.Missions.Flow.Types;
using Skyline.Missions.Phases;
using Skyline.Missions.Phases.Environments;
using Skyline.Tests.Metagame.Core.Configuration;
using Skyline.TestSupport;
using Skyline.Utilities.Collections;

namespace Skyline.Tests.Missions.Flow;

public sealed class CampaignGeneratorTests
    : GameTest, ICampaignLevelProvider, ICampaignLevelsDatabaseInfoProvider, IMissionEnvironmentFactory
{
    private static readonly CampaignMissionDatabase Other = new("Other", new([Chain("Other", LoopType.Any, "x", 1)]));

    private readonly CampaignMissionDatabase _database = new(
        "Saved",
        new([
            Chain("Alpha", LoopType.FirstPassOnly, "a", 6),
            Chain("Beta", LoopType.Any, "b", 3),
            Chain("Gamma", LoopType.RepeatOnly, "g", 2),
        ]));

    private readonly List<SceneObject> _placed = [];
    private IMissionConfig _config = new ReachPointMissionConfig();

    public int CurrentLevel { get; private set; } = 1;

    public int LevelsCompleted => CurrentLevel - 1;

    public int CurrentCampaignPlusSideLevel => CurrentLevel;

    public string DatabaseId => "Saved";

    [Theory]
    [InlineData(1, "a1", 0, true)]
    [InlineData(6, "a6", 5, false)]
    [InlineData(7, "b1", 0, true)]
    [InlineData(9, "b3", 5, false)]
    [InlineData(10, "b1", 3, true)]
    [InlineData(13, "g1", 4, true)]
    [InlineData(14, "g2", 5, false)]
    [InlineData(15, "b1", 9, true)]
    public void Levels_play_the_first_pass_and_then_loop_over_the_repeatable_missions(int level, string name, int index, bool hasNext)
    {
        CurrentLevel = level;
        var generator = CreateGenerator();

        generator.GenerateIfNotExists();

        Assert.Equal(
            (name, index, hasNext),
            (generator.CurrentMissionInfo!.Name, generator.CurrentMissionIndex, _database.HasNextMissionInChain(level)));
        Assert.Equal(name[..1], _database.GetSceneId(level).ToString());
    }

    [Fact]
    public void A_mission_is_kept_until_it_is_reset()
    {
        var generator = CreateGenerator();
        generator.GenerateIfNotExists();
        CurrentLevel = 2;

        generator.GenerateIfNotExists();
        Assert.Equal("a1", generator.CurrentMissionInfo!.Name);

        generator.Renew();
        Assert.Equal(["a1", "a1"], _placed.Select(static environment => environment.Name));

        generator.Reset();
        Assert.Null(generator.CurrentChain);
        generator.GenerateIfNotExists();
        Assert.Equal("a2", generator.CurrentMissionInfo.Name);
    }

    [Theory]
    [InlineData(false, true, new[] { 100, 7 })]
    [InlineData(false, false, new[] { 100, 2 })]
    [InlineData(true, true, new[] { 300 })]
    [InlineData(true, false, new[] { 300 })]
    public void A_delivery_pays_by_its_outcome_unless_rewards_grow_with_the_level(bool growsWithLevel, bool isSuccess, int[] cash)
    {
        _config = new DeliveryMissionConfig
        {
            StartPoint = new("Start"), SuccessDeliveryRewards = [new Cash(7)], FailedDeliveryRewards = [new Cash(2)],
        };
        var generator = CreateGenerator(growsWithLevel);
        generator.GenerateIfNotExists();

        Assert.Equal(cash, generator.GetReward(isSuccess).Select(static content => ((ResourceContent)content).Resource.Amount));
    }

    [Fact]
    public void The_hero_switch_and_the_fades_frame_the_phases_of_the_kind()
    {
        _config = new FightMissionConfig
        {
            Waves = [],
            Equipment = [new("Hat")],
            SetCharacterConfig = new(new("Ann")),
            HideFadeScreenOnBegin = true,
            ShowFadeScreenOnComplete = true,
        };
        var generator = CreateGenerator();
        generator.GenerateIfNotExists();

        Assert.Equal(
            ["TrySetCharacter", "SetActiveScreen", "EquipEquipment", "AddCarMovementBlockArea", "Waves", "SetActiveScreen"],
            generator.CurrentMissionInfo!.GetPhases().Select(static phase => phase.GetType().Name.Replace("PhaseConfig", "")));
    }

    [Fact]
    public void An_unknown_kind_of_mission_is_named_and_leaves_no_environment_behind()
    {
        _config = new UnknownConfig();

        var error = Assert.Throws<NotImplementedException>(CreateGenerator().GenerateIfNotExists);

        Assert.Equal("MissionInfo constructor not implemented for UnknownConfig", error.Message);
        Assert.False(Assert.Single(_placed).IsAlive);
    }

    public MissionEnvironment Create(SpawnPointId spawnPointId, Vector3 prefabRotation, IReadOnlyList<GameObjectAssetId> missionAssetIdSet)
    {
        _placed.Add(Game.Scenes.Add(new SceneObject(missionAssetIdSet[0].ToString())));
        return _placed[^1].Add(new MissionEnvironment { MissionConfig = _config });
    }

    private static CampaignMissionChain Chain(string name, LoopType loopType, string prefix, int count) => new(name, loopType,
    [
        new(new SceneId(prefix), [.. Enumerable.Range(1, count).Select(number => new MissionDatabaseEntry
        {
            Name = prefix + number,
            LoopType = loopType,
            RegularReward = [new ResourceContent(new Cash(100))],
            MissionPrefabs = [new(prefix + number)],
            MissionPoints = [new("Start")],
        })]),
    ]);

    private CampaignMissionGenerator CreateGenerator(bool growsWithLevel = false)
    {
        var config = new Configured($$"""
            {
              "GameFeatures": { "IsDynamicRegularRewardEnabled": {{(growsWithLevel ? "true" : "false")}} },
              "DynamicReward": { "BaseRevenue": 300 }
            }
            """);
        return new CampaignMissionGenerator(
            new LevelsGeneratorConfig { LevelsSet = [Other, _database], SideMissions = new() { DefaultScene = new("a") } },
            new GameFeaturesConfiguration(config), new DynamicRewardConfiguration(config), this, this,
            new MissionsStructureConstructor(this));
    }

    private sealed record UnknownConfig : MissionConfig
    {
        public override MissionType Type => MissionType.Cutscene;
    }
}
