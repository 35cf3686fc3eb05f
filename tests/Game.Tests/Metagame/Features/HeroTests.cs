using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Entities;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Resources;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Metagame.Features.Offers;
using Skyline.Metagame.Features.Skills;

namespace Skyline.Tests.Metagame.Features;

public sealed class HeroTests : IDisposable
{
    private static readonly CharacterId Ann = SampleGame.Ann;
    private static readonly CharacterId Bob = SampleGame.Bob;
    private static readonly CharacterId Cid = SampleGame.Cid;

    private readonly MetagameFixture _stage = SampleGame.Start();
    private readonly Game _game;
    private readonly ICharacterService _service;
    private readonly List<string> _heard = [];

    public HeroTests()
    {
        _game = _stage.NewGame();
        _service = _stage.Get<ICharacterService>();
        _stage.Signals.Subscribe<CharacterObtainedSignal>(signal => _heard.Add($"obtained {signal.CharacterId} {signal.CharacterLevel}"));
        _stage.Signals.Subscribe<CharacterUpgradedSignal>(signal => _heard.Add($"upgraded {signal.CharacterId} {signal.CharacterLevel}"));
    }

    private CharacterSet Heroes => _stage.Get<ICharacterSetFactory>().Create(_game.State.CharacterSet);

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_hero_rises_a_level_for_its_price_up_to_the_last()
    {
        Assert.True(_service.CanLevelUp(Ann));
        _service.LevelUp(Ann);

        var ann = _service.GetSelected();
        Assert.Equal((2, 40, 20f), (ann.Level, _game.Inventory.Cash.Amount, ann.Stats.Single().Value));
        Assert.Equal(["upgraded Ann 2"], _heard);

        Assert.False(_service.CanLevelUp(Ann));
        Assert.Equal("The character can't level up now", Assert.Throws<InvalidOperationException>(() => _service.LevelUp(Ann)).Message);
        Assert.Equal(
            "The character with id Bob is not found", Assert.Throws<InvalidOperationException>(() => _service.LevelUp(Bob)).Message);
        Assert.Equal(40, _game.Inventory.Cash.Amount);
    }

    [Fact]
    public void A_hero_is_bought_once()
    {
        Assert.True(_service.CanObtain(Bob));
        Assert.False(_service.CanObtain(Cid));

        _service.Obtain(Bob);

        Assert.Equal((30, 1), (_game.Inventory.Cash.Amount, Heroes.FindCharacter(Bob)!.Level));
        Assert.False(_service.CanObtain(Bob));
        Assert.Equal(
            "The character with id Bob is already exists", Assert.Throws<InvalidOperationException>(() => _service.Obtain(Bob)).Message);
        Assert.Equal("Can't pay provided price now", Assert.Throws<InvalidOperationException>(() => _service.Obtain(Cid)).Message);
        Assert.Equal(["obtained Bob 1"], _heard);
    }

    [Fact]
    public void Heroes_are_unlocked_in_their_order_for_parts_that_missions_and_boosts_give()
    {
        var unlock = _stage.Get<ICharacterUnlockProvider>();
        Assert.Equal(
            (Bob, 0, 4),
            (unlock.Get().NextCharacter, unlock.Get().GetCampaignReward(1)!.Amount, unlock.Get().GetCampaignReward(2)!.Amount));

        Assert.Equal(2, _service.ApplyUnlockBoost().Amount);
        Assert.False(_service.CanUnlockNext());
        _service.ApplyUnlockBoost(new CharacterParts(Bob, 8));
        _service.UnlockNext();
        Assert.Equal((Cid, 0), (unlock.Get().NextCharacter, _game.Inventory.GetCharacterParts(Bob).Amount));

        _service.ApplyUnlockBoost(new CharacterParts(Cid, 20));
        _service.UnlockNext();
        Assert.Equal((null, 0, -1), (unlock.Get().NextCharacter, unlock.Get().BoostPercent, unlock.Get().GetCampaignLevelRequired()));
        Assert.Null(unlock.Get().GetCampaignReward(9));
        Assert.Equal("No characters for unlock", Assert.Throws<InvalidOperationException>(_service.UnlockNext).Message);
        Assert.Equal(
            "Can't apply unlock boost. No characters to unlock.",
            Assert.Throws<InvalidOperationException>(() => _service.ApplyUnlockBoost()).Message);
    }

    [Fact]
    public void Nobody_pays_for_a_hero_that_the_game_does_not_know()
    {
        Assert.Throws<InvalidOperationException>(() => _service.Unlock(new("Nobody"), SampleGame.Price(new Cash(50))));
        Assert.Equal(100, _game.Inventory.Cash.Amount);
    }

    [Fact]
    public void A_loan_ends_with_all_it_gave_and_the_hero_before_is_selected_again()
    {
        Apply(new TemporaryCharacterContent(Bob, 5));
        Apply(new SkillContent(new("Spin"), 1));
        _service.Select(Bob);
        Assert.False(_service.CanObtain(Bob));

        _service.RemoveAllTemporary();

        Assert.Equal(Ann, _service.GetSelected().Id);
        Assert.Equal([Ann], _game.State.CharacterSet.CharacterHealthSet.Select(health => health.Id));
        Assert.Equal(
            "The character with id Bob can't be selected now",
            Assert.Throws<InvalidOperationException>(() => _service.Select(Bob)).Message);

        Apply(new CharacterContent(Bob, 1));
        Assert.True(_stage.Get<ICharacterSkillTreeModel>().CanObtainSkill(Heroes.FindCharacter(Bob)!, new("Spin")));
    }

    [Fact]
    public void A_hero_on_loan_that_is_given_for_good_keeps_what_it_gained()
    {
        Apply(new TemporaryCharacterContent(Bob, 5));
        Heroes.SetCharacterHealthNormalized(Bob, 0.25f);

        Apply(new CharacterContent(Bob, 1));
        Apply(new TemporaryCharacterContent(Bob, 5));
        _service.RemoveAllTemporary();

        var bob = Heroes.FindCharacter(Bob)!;
        Assert.Equal((5, 0.25f, true), (bob.Level, Heroes.GetCharacterHealthNormalized(Bob), bob.IsOwned));
        Assert.Equal(["obtained Bob 5"], _heard);
    }

    [Fact]
    public void An_offered_hero_can_be_tried_and_bought_and_keeps_what_it_came_with()
    {
        var promo = _stage.Get<IPromoCharactersService>();
        promo.ShowOffer(4, OfferShowReason.Cheats);
        Assert.Empty(_game.State.PromoCharacters.ShowLog);
        promo.ShowOffer(4, OfferShowReason.MissionComplete);
        Assert.Equal(Bob, _game.State.PromoCharacters.ShowLog[4]);

        promo.TryOffer(4);
        Assert.Equal("Kick Spin", string.Join(' ', Heroes.TemporaryCharacters.Single().Skills.Select(skill => skill.Id)));

        Apply(new CharacterContent(Bob, 1));
        Apply(new SkillContent(new("Spin"), 1));
        _stage.Get<ICharacterSkillService>().RemoveAllTemporary();
        _service.RemoveAllTemporary();

        var bob = Heroes.FindCharacter(Bob)!;
        Assert.Equal((5, "Kick Spin"), (bob.Level, string.Join(' ', bob.Skills.Select(skill => skill.Id))));
    }

    [Fact]
    public void The_player_sees_all_heroes_but_changes_only_their_own()
    {
        var provider = _stage.Get<ICharacterProvider>();
        Assert.Equal([(Ann, 1), (Bob, 0), (Cid, 0)], provider.GetAll().Select(hero => (hero.Id, hero.Level)));

        provider.Get(Bob).LevelUp();
        _stage.Saved.CharacterSet.Characters.Add(new() { Id = new("Retired"), Level = 3 });

        Assert.Equal([Ann], provider.GetObtained().Select(hero => hero.Id));
        Assert.Null(provider.Find(new SkillId("Kick")));
        Assert.Equal(Ann, provider.Find(new GadgetId("Hook"))!.Id);
        Assert.Equal(Ann, provider.Find(new CharacterSkinId("ann_red"))!.Id);
    }

    private void Apply(IContent content) => _stage.Get<IContentModel>().ApplyContent(_game, content);
}
