using System.Collections;
using Newtonsoft.Json.Linq;
using Skyline.App.Migration;
using Skyline.Metagame.Core.Configuration.Districts;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Metagame.Features.Campaign;
using Skyline.Metagame.Features.Heroes;
using Skyline.Storage;
using Skyline.Tests.Metagame.Core;
using Skyline.Tests.Metagame.Features;

namespace Skyline.Tests.App.Migration;

public sealed class GameMigrateServiceTests : IDisposable
{
    private static readonly CharacterId Velkar = new("Velkar");
    private static readonly CharacterId Quillon = new("Quillon");

    private readonly MetagameFixture _stage = MetagameFixture.Shipped();

    private int UnlockLevel => _stage.Get<IDistrictProgressionConfigProvider>().Get(DistrictId.Business).CampaignLevelRequiredForUnlock;

    private int FirstLevelExperience
    {
        get
        {
            var business = _stage.Get<IDistrictProgressionConfigProvider>().Get(DistrictId.Business);
            return _stage.Get<IDistrictProgressionConfiguration>().GetExperienceRequired(1, business);
        }
    }

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData(SavedGames.From3X10)]
    [InlineData(SavedGames.From3X19)]
    [InlineData(SavedGames.From3X24)]
    [InlineData(SavedGames.From3X27)]
    [InlineData(SavedGames.From3X28)]
    public void A_migrated_game_has_every_record_of_a_new_one_and_all_that_the_player_earned(string document)
    {
        var before = Json.Read<GameState>(document);

        var game = Migrate(document);

        Assert.Equal(AppVersion.Current, game.ClientVersion);
        Assert.Same(game, _stage.Saved);
        Assert.Empty(MissingIn(game));
        Assert.Equal(Json.Write(before.Inventory), Json.Write(game.Inventory));
        Assert.Equal(before.CharacterSet.Characters.Select(hero => (hero.Id, hero.Level)), Heroes().Select(hero => (hero.Id, hero.Level)));
        Assert.All(Heroes(), hero => Assert.True(hero.CurrentSkin is not null && hero.Skills.Count > 0));

        var written = Json.Write(game);
        Migrate(written);
        Assert.Equal(written, Json.Write(_stage.Saved));
    }

    /// <summary>If this names your new member, existing games lack it: see "Something that is saved" in docs/adding-content.md.</summary>
    [Theory]
    [InlineData(SavedGames.From3X28)]
    public void What_is_new_in_the_saved_game_has_its_first_value_in_a_complete_older_one_too(string document) =>
        Assert.Empty(FindUnfilled(Migrate(document), JObject.Parse(document)));

    [Fact]
    public void The_shot_of_the_main_hero_becomes_a_gadget_once_the_campaign_has_got_to_gadgets()
    {
        var game = Migrate(SavedGames.From3X10);

        var velkar = Heroes()[0];
        Assert.Equal(["VelkarAttack", "VelkarWebSwing"], velkar.Skills.Select(skill => skill.Id.ToString()));
        Assert.Equal(["Velkar_Gadget_WebShot_Shot"], velkar.GadgetSet.EquippedGadgets.Single().Skills.Select(skill => skill.Id.ToString()));
        Assert.Equal([TutorialEventId.VisitedHeroesScreenAfterTutorial], game.TutorialProgress.CompletedEvents);
        Assert.Equal(["FirstFight", "BlockingSkillLevelUp"], game.TutorialProgress.CompletedSequences);

        var early = Migrate(SavedGames.From3X10.Replace("\"CurrentLevel\": 7", "\"CurrentLevel\": 1"));
        Assert.Empty(early.CharacterSet.Characters[0].GadgetSet.Gadgets);
        Assert.Equal((1, 0), (early.CampaignProgress.CurrentLevel, early.DistrictProgressionSet.Districts[0].Experience));
    }

    [Fact]
    public void Progressions_begin_at_their_first_level_for_players_who_are_past_their_unlocking()
    {
        var game = Migrate(SavedGames.From3X19);

        var business = game.DistrictProgressionSet.Districts.Single();
        Assert.Equal((DistrictId.Business, FirstLevelExperience), (business.DistrictId, business.Experience));
        Assert.Equal([0, 0], business.Counters.Select(counter => counter.Current));
        Assert.Equal([(Velkar, 1f)], game.CharacterSet.CharacterHealthSet.Select(health => (health.Id, health.HealthNormalized)));
        Assert.Equal(UnlockLevel, game.CampaignProgress.CurrentLevel);

        Assert.Equal(FirstLevelExperience, Migrate(SavedGames.From3X24).DistrictProgressionSet.Districts.Single().Experience);
    }

    [Fact]
    public void Three_former_skins_are_one()
    {
        var game = Migrate(SavedGames.From3X24);

        var quillon = Heroes().Single();
        Assert.Equal(["quillon_default"], quillon.SkinSet.Skins.Select(skin => skin.Id.ToString()));
        Assert.Equal("quillon_default", quillon.CurrentSkin!.Id);
        Assert.Equal([(Quillon, 0.5f)], game.CharacterSet.CharacterHealthSet.Select(health => (health.Id, health.HealthNormalized)));
        Assert.Equal([1, 2], game.LootBoxProgressState.OpenedChest["City"]);
    }

    [Fact]
    public void The_chain_that_was_laid_out_anew_begins_again_and_others_go_on()
    {
        _stage.NewGame();
        _stage.Saved.SideMissionProgress.SequenceCompleteAmountSet[new("GeneratorSide")] = 7;
        var own = _stage.Saved;

        var game = Migrate(SavedGames.From3X27);

        var sideMissions = _stage.Get<ISideMissionProgressProvider>().Get();
        Assert.Equal(
            (0, 3),
            (sideMissions.GetCompleteMissionAmount(new("GeneratorSide")), sideMissions.GetCompleteMissionAmount(new("CourierSide"))));
        Assert.Null(sideMissions.CurrentChainId);
        Assert.Equal((UnlockLevel, false, 0), (
            game.CampaignProgress.CurrentLevel,
            game.MissionChainState.IsSideMissionChainActive,
            game.MissionChainState.CollectedProgressionExperience));
        Assert.Equal(7, own.SideMissionProgress.SequenceCompleteAmountSet[new("GeneratorSide")]);
    }

    [Theory]
    [InlineData("3.28.0", 14, false)]
    [InlineData("3.28.0", 15, true)]
    [InlineData("3.29.0", 15, false)]
    public void A_skin_that_was_earned_before_it_had_a_price_is_the_players(string version, int missions, bool isOwned)
    {
        var game = Migrate(SavedGames.From3X28.Replace(
            """{ "CharacterSkinId": "velkar_punk", "Goal": { "Current": 4 } }""",
            $$"""{ "CharacterSkinId": "velkar_box_head", "Goal": { "Current": {{missions}} } }""").Replace("3.28.0", version));

        Assert.Equal(isOwned, game.CharacterSet.Characters[0].SkinSet.Skins.Exists(static skin => skin.Id == "velkar_box_head"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("damaged")]
    [InlineData("3.29.0")]
    [InlineData("4.0")]
    public void Nothing_is_taken_from_a_game_of_this_version_or_of_one_that_cannot_be_told(string version)
    {
        var game = Migrate(SavedGames.From3X27.Replace("3.27.1", version));

        Assert.Equal((9, true), (game.CampaignProgress.CurrentLevel, game.MissionChainState.IsSideMissionChainActive));
        Assert.Equal(AppVersion.Current, game.ClientVersion);
    }

    private static IEnumerable<string> MissingIn(GameState game)
    {
        var complete = JObject.Parse(Json.Write(new GameState()));
        var written = JObject.Parse(Json.Write(game));
        return complete.Descendants().OfType<JProperty>().Select(member => member.Path).Where(path => written.SelectToken(path) is null);
    }

    /// <summary>The members that a document lacks, and whose value isn't that of a new record.</summary>
    private static IEnumerable<string> FindUnfilled(object record, JObject document)
    {
        var fresh = Activator.CreateInstance(record.GetType())!;
        foreach (var member in record.GetType().GetProperties().Where(member => member.CanWrite))
        {
            var value = member.GetValue(record);
            IEnumerable<string> unfilled = document[member.Name] switch
            {
                null => Write(value) == Write(member.GetValue(fresh)) ? [] : [$"{record.GetType().Name}.{member.Name}"],
                JObject inner when IsRecord(value!) => FindUnfilled(value!, inner),
                JObject entries when value is IDictionary byId => FindUnfilledIn(byId.Values, entries.PropertyValues()),
                JArray list => FindUnfilledIn((IEnumerable)value!, list),
                _ => [],
            };
            foreach (var name in unfilled)
            {
                yield return name;
            }
        }

        static IEnumerable<string> FindUnfilledIn(IEnumerable records, IEnumerable<JToken> documents) =>
            records.Cast<object>().Zip(documents).Where(static pair => IsRecord(pair.First))
                .SelectMany(static pair => FindUnfilled(pair.First, (JObject)pair.Second));

        static string Write(object? value) => value is null ? "" : Json.Write(value);

        static bool IsRecord(object value) => value.GetType().Namespace == typeof(GameState).Namespace;
    }

    private GameState Migrate(string document)
    {
        var game = Json.Read<GameState>(document);
        _stage.Get<IGameMigrateService>().Migrate(game);
        return game;
    }

    private IReadOnlyList<Character> Heroes() => _stage.Get<ICharacterProvider>().GetObtained();
}
