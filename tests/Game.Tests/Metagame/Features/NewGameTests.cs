using Skyline.Engine.Storage;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Services;
using Skyline.Metagame.Features.Economy;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Tests.Metagame.Features;

public sealed class NewGameTests : IDisposable
{
    private static readonly CharacterId Velkar = new("Velkar");
    private static readonly CharacterId Quillon = new("Quillon");

    private readonly Preferences _preferences = new();
    private MetagameFixture _stage;

    public NewGameTests() => _stage = MetagameFixture.Shipped(_preferences);

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_new_player_has_one_hero_with_his_skills_and_some_cash()
    {
        Assert.False(_stage.Get<IGameService>().IsGameCreated);

        var game = _stage.NewGame();

        var heroes = _stage.Get<ICharacterProvider>().GetObtained();
        Assert.Equal([Velkar], heroes.Select(hero => hero.Id));
        Assert.All(heroes, hero =>
        {
            Assert.Equal((1, 8), (hero.Level, hero.Skills.Count));
            Assert.All(hero.Skills, skill => Assert.True(skill.IsObtained));
            Assert.NotNull(hero.CurrentSkin);
        });
        Assert.Equal(Velkar, _stage.Get<ICharacterService>().GetSelected().Id);
        Assert.Equal((300, 300), (game.Inventory.Cash.Amount, game.State.InternalStats.CumulativeIncome));
        Assert.Equal("Main", game.State.CharacterUnlock.UnlockSequence.Id);
        Assert.True(game.State.IsNewFeatureScreenShown && game.State.IsProgressionUnlockShownAfterMigration);
        Assert.Same(game.State, _stage.Get<IGameService>().Get().State);
    }

    [Fact]
    public void What_the_player_bought_is_there_in_the_next_run()
    {
        _stage.Get<IContentModel>().ApplyContent(_stage.NewGame(), new CharacterContent(Quillon, 1));

        _stage.Get<ICharacterService>().LevelUp(Quillon);
        _stage.Get<ICharacterService>().Select(Quillon);
        _stage.Dispose();
        _stage = MetagameFixture.Shipped(_preferences);

        var hero = _stage.Get<ICharacterService>().GetSelected();
        Assert.Equal((Quillon, 2, 7), (hero.Id, hero.Level, hero.Skills.Count));
        Assert.Equal(50, _stage.Get<IInventoryService>().GetCash().Amount);
        Assert.False(_stage.Get<ICharacterService>().CanLevelUp(Quillon));
    }

    [Fact]
    public void A_new_game_that_cannot_be_filled_leaves_the_old_one_as_it_was()
    {
        var old = _stage.NewGame().State;
        var contents = _stage.Get<IGameConfigProvider>().Get().ContentPackSet.First(pack => pack.Id == "Start").DropSet[0].ContentDrop;
        contents.Add(new ContentDropData(1, new CharacterContent(new CharacterId("Nobody"), 1)));

        Assert.Throws<InvalidOperationException>(_stage.NewGame);

        Assert.Same(old, _stage.Saved);
        Assert.Equal(300, old.InternalStats.CumulativeIncome);
    }

    [Fact]
    public void Before_the_first_game_there_is_none_to_get() => Assert.Equal(
        "The game is not created", Assert.Throws<InvalidOperationException>(_stage.Get<IGameService>().Get).Message);
}
