/*
 * Holds the configuration that ships with the game against its own rules and against the campaign,
 * assets, units and phrases it refers to. GameConfigDocument.Read gives the typed configuration,
 * while Merge gives the authored JSON, and the tests choose between them by whether they need
 * values or the text as written. A failure here usually calls for a change in the content, such as
 * a moved mission or a missing asset, rather than in code.
 */
using Newtonsoft.Json.Linq;
using Skyline.Content.City;
using Skyline.Content.Configuration;
using Skyline.Content.Missions.Campaign;
using Skyline.Content.Missions.Shared;
using Skyline.Metagame.Core.Configuration.Validation;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Ui.Hud;

namespace Skyline.Tests.Metagame.Core.Configuration;

public class ShippedConfigurationTests
{
    [Fact]
    public void The_shipped_configuration_has_no_faults() =>
        Assert.Empty(GameConfigCheck.FindFaults(GameConfigDocument.Read()));

    [Fact]
    public void Chinatown_opens_with_its_first_mission()
    {
        var missions = CampaignRoster.Create().SelectMany(static chain => chain.Missions).ToList();
        // A mission's campaign level is its position over the flattened chains, counted from 1. An
        // unknown id gives -1 + 1 = 0.
        var level = missions.FindIndex(static mission => mission.Id == "OtherBank") + 1;
        var config = GameConfigDocument.Read();

        // The unlock level is stored twice, for the district and for its progression, so moving
        // the mission means changing both.
        Assert.Equal(
            level, config.DistrictSet.Single(static district => district.Id == DistrictId.Chinatown).CampaignLevelRequiredForUnlock);
        Assert.Equal(level, config.DistrictProgressionSet
            .Single(static progression => progression.DistrictId == DistrictId.Chinatown).CampaignLevelRequiredForUnlock);
    }

    [Fact]
    public void The_story_s_missions_end_on_cases_and_skills_by_turns_but_none_that_can_be_lost_on_a_free_case()
    {
        // Missions without a reward screen are dropped before pairing, so neighbours below are
        // consecutive missions that do show one.
        var missions = CampaignRoster.Create().SelectMany(static chain => chain.Missions)
            .Where(static mission => mission.RewardScreen != CompleteScreenType.None).ToList();
        Assert.All(missions.Where(CanBeLost), static mission => Assert.NotEqual(CompleteScreenType.Cases, mission.RewardScreen));
        // Each mission is paired with its successor, up to the first pair that starts with
        // SignHere; later pairs are not checked. Equal neighbours pass only if both can be lost,
        // since the check above bars those from Cases.
        Assert.All(
            missions.Zip(missions.Skip(1)).TakeWhile(static pair => pair.First.Id != "SignHere"),
            static pair => Assert.True(
                pair.First.RewardScreen != pair.Second.RewardScreen || (CanBeLost(pair.First) && CanBeLost(pair.Second)),
                $"{pair.First.Id} and {pair.Second.Id} both end on {pair.First.RewardScreen}. One between two others takes Cash."));

        // Whether a mission can be lost is inferred from its indicator. Another losable kind has
        // to be added here, or the Cases rule will not cover it.
        static bool CanBeLost(MissionDefinition mission) =>
            mission.Indicator is IndicatorType.Delivery or IndicatorType.SideMissionProtection;
    }

    /// <summary>The results show that progress, so a second window about him would tell nothing new.</summary>
    [Fact]
    public void A_hero_is_presented_before_the_missions_that_win_him_over()
    {
        var config = GameConfigDocument.Read();
        // ToDictionary throws on a repeated key, so a hero may stand in just one place across the
        // sequences.
        var wonOver = config.CharacterUnlockSequenceSet.Items.SelectMany(static sequence => sequence.Sequence)
            .ToDictionary(static hero => hero.CharacterId, static hero => hero.CampaignLevelRequired);

        // A hero outside the sequences passes. For one required at level 5, a promo at 5 passes
        // and one at 6 fails.
        Assert.All(config.PromoCharacterSet, promo =>
            Assert.True(!wonOver.TryGetValue(promo.CharacterId, out var level) || promo.CampaignLevel <= level, $"{promo.CharacterId}"));
    }

    [Fact]
    public void Its_files_hold_every_member_and_none_that_the_game_does_not_know()
    {
        var authored = GameConfigDocument.Merge();

        // Reading into the typed configuration and writing it back exposes both kinds of mismatch:
        // an unknown member is lost on the way, and an omitted one appears with its default.
        var written = JObject.Parse(Json.Write(GameConfigDocument.Read()));

        Assert.Equal(Members(written), Members(authored));
    }

    [Fact]
    public void All_that_it_names_outside_of_itself_is_there()
    {
        var data = ConfigurationAssets.Create();
        var (config, assets, phrases) = (data.GameConfig, data.AssetDatabase, PhraseBook.Load());

        // Each entry carries its path, so one failure lists the broken references together instead
        // of stopping at the first.
        string[] dangling =
        [
            .. Dangling(assets.SpriteAssetSet.Select(asset => asset.Id)),
            .. Dangling(assets.VideoAssetSet.Select(asset => asset.Id)),
            .. Dangling(assets.GameObjectAssetSet.Select(asset => asset.Id)),
            .. Dangling(assets.ConfigurationAssetSet.Select(asset => asset.Id)),
            .. Dangling(data.LevelsGenerator.Units.Units.Select(unit => unit.Id)),
            .. Dangling([new SceneId(CityScene.Name)]),
            .. GameConfigDocument.Merge().Descendants().OfType<JProperty>()
                .Where(text => text.Name.Contains("Localized") && phrases.GetFrase((string?)text.Value) is null)
                .Select(text => $"{text.Path}: {text.Value}"),
        ];

        Assert.Empty(dangling);
        // Heroes have no separate link to their unit; the unit must carry the same id text.
        Assert.All(config.CharacterSet, hero => Assert.Contains(data.LevelsGenerator.Units.Units, unit => unit.Id == (UnitId)hero.Id));
        Assert.Contains(config.Campaign.LevelsDatabaseId, data.LevelsGenerator.LevelsSet.Select(levels => levels.Id));
        Assert.Contains(config.SquadConfig.ChangeEffect, data.EffectsDictionaryStorage.List.Select(effect => effect.Tag));

        // The type of the known ids selects which references are collected, so sprite ids are
        // compared with sprite references only.
        IEnumerable<string> Dangling<TId>(IEnumerable<TId> known) where TId : TextId<TId> =>
            from reference in GameConfigCheck.FindReferences<TId>(config)
            where !known.Any(id => (string)id == reference.Id)
            select $"{reference.Path}: {reference.Id}";
    }

    /// <summary>
    /// Sorting makes the order of members irrelevant, but paths include array indexes, so the order
    /// of array elements still counts. Empty arrays and objects hold no value and leave no trace.
    /// </summary>
    private static IEnumerable<string> Members(JObject document) =>
        document.Descendants().OfType<JValue>().Select(value => $"{value.Path} = {value}").Order(StringComparer.Ordinal);
}
