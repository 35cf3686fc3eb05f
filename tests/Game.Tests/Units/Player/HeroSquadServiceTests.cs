using Skyline.Configuration.Settings;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;
using Skyline.Tests.Metagame.Features;
using Skyline.TestSupport;
using Skyline.Units.Player;

namespace Skyline.Tests.Units.Player;

public sealed class HeroSquadServiceTests : IDisposable
{
    private static readonly CharacterId Velkar = new("Velkar");
    private static readonly CharacterId Quillon = new("Quillon");

    private readonly MetagameFixture _stage = MetagameFixture.Shipped();
    private readonly IHeroSquadConfiguration _rules = Dummy.Of<IHeroSquadConfiguration>(
        (nameof(IHeroSquadConfiguration.MembersAmountLimit), 3), (nameof(IHeroSquadConfiguration.AttackPowerScale), 0.5f));

    private readonly StubUnit _player;

    public HeroSquadServiceTests()
    {
        var game = _stage.NewGame();
        _stage.Get<IContentModel>().ApplyContent(game, new CharacterContent(Quillon, 1));
        game.State.HeroesSquad.Members.AddRange([new() { CharacterId = Velkar }, new() { CharacterId = Quillon }]);
        _player = new StubUnit { State = UnitTest.NewState() };
        _player.State.InitHealthLimit(200);
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void A_squad_tells_why_it_refuses_a_change()
    {
        var squad = NewSquad();
        Assert.Equal(UpdateSquadResponse.AlreadyAdded, squad.TryAddMember(Quillon));
        Assert.Equal(UpdateSquadResponse.CharacterLocked, squad.TryAddMember(new CharacterId("Gromdar")));
        Assert.Equal(UpdateSquadResponse.Success, squad.TryRemoveMember(Quillon));
        Assert.Equal(UpdateSquadResponse.SquadCantBeEmpty, squad.TryRemoveMember(Velkar));

        Dummy.Set(_rules, nameof(IHeroSquadConfiguration.MembersAmountLimit), 1);
        Assert.Equal(UpdateSquadResponse.SquadFull, squad.TryAddMember(Quillon));
        Assert.Equal([Velkar], _stage.Saved.HeroesSquad.Members.Select(static member => member.CharacterId));
    }

    [Fact]
    public void A_living_member_can_be_chosen_once()
    {
        var squad = NewSquad();
        CharacterId? chosen = null;
        squad.CharacterSelected += hero => chosen = hero;

        Assert.Equal(SelectSquadHeroResponse.AlreadySelected, squad.TrySelectMember(Velkar));
        Assert.Equal(SelectSquadHeroResponse.MemberNotExist, squad.TrySelectMember(new CharacterId("Gromdar")));
        squad.SetSelectedMemberHealth(0f);
        Assert.Equal(SelectSquadHeroResponse.Success, squad.TrySelectFirstAliveMember());
        Assert.Equal((Quillon, Quillon, Velkar), (chosen, squad.SelectedMember.CharacterId, squad.PreviousCharacterId));
        Assert.Equal(SelectSquadHeroResponse.Dead, squad.TrySelectMember(Velkar));

        squad.SetSelectedMemberHealth(0f);
        Assert.Equal(SelectSquadHeroResponse.SquadDead, squad.TrySelectFirstAliveMember());
        _player.State.SetHealth(20);
        squad.RestoreSquadHealth();
        Assert.All(squad.Members, static member => Assert.Equal(1f, member.HealthNormalized.Value));
        Assert.Equal(200, _player.State.Health.Value);
    }

    [Fact]
    public void The_others_charge_with_the_hero_in_play_but_not_the_dead()
    {
        var squad = NewSquad();
        squad.ReceiveAttackPower(10f);
        Assert.Equal([10f, 5f], Power());
        squad.ReceiveAttackPower(40f);
        squad.SpendAttackPower(50f);
        Assert.Equal([0f, 25f], Power());

        squad.Members[1].HealthNormalized.Value = 0f;
        squad.ReceiveAttackPower(10f);
        Assert.Equal([10f, 25f], Power());

        IEnumerable<float> Power() => squad.Members.Select(static member => member.AttackPower.Value);
    }

    [Fact]
    public void A_squad_beyond_its_limit_is_cut_but_keeps_the_chosen_hero()
    {
        _stage.Get<ICharacterService>().Select(Quillon);
        Dummy.Set(_rules, nameof(IHeroSquadConfiguration.MembersAmountLimit), 1);
        Assert.Equal(Quillon, Assert.Single(NewSquad().Members).CharacterId);

        _stage.Saved.HeroesSquad.Members[0].CharacterId = Velkar;
        Assert.Equal(Quillon, Assert.Single(NewSquad().Members).CharacterId);
    }

    private HeroSquadService NewSquad()
    {
        var squad = new HeroSquadService(
            _stage.Storage,
            _rules,
            _stage.Get<ICharacterService>(),
            _stage.Get<ICharacterSetFactory>(),
            _stage.Get<ICharacterConfiguration>(),
            Dummy.Of<IAttackPowerConfiguration>((nameof(IAttackPowerConfiguration.AttackPowerForUltimate), 33)),
            _stage.Get<IPersistentHealthConfiguration>(),
            Dummy.Of<IPlayerProvider>((nameof(IPlayerProvider.Player), _player)));
        squad.Initialize();
        return squad;
    }
}
