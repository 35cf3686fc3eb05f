using Skyline.Engine.Core.Reactive;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.Configuration.Features;
using Skyline.Metagame.Core.Configuration.Heroes;
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Features.Grants;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Tests.Metagame.Features;

public sealed class HeroSquadTests : IDisposable
{
    private readonly MetagameFixture _stage = SampleGame.Start();

    public HeroSquadTests()
    {
        _stage.Get<IContentModel>().ApplyContent(_stage.NewGame(), new CharacterContent(SampleGame.Bob, 1));
        _stage.Saved.HeroesSquad.Members.Add(new() { CharacterId = SampleGame.Ann });
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_squad_remembers_its_heroes_and_their_health()
    {
        var squad = Form();
        List<string> changes = [];
        squad.Members.Added.Subscribe(item => changes.Add($"+{item.Value.CharacterId}"));
        squad.Members.Removed.Subscribe(item => changes.Add($"-{item.Value.CharacterId}"));

        squad.AddMember(SampleGame.Bob);
        squad.FindMember(SampleGame.Bob)!.HealthNormalized.Value = 0.5f;
        squad.RemoveMember(SampleGame.Ann);
        squad.RemoveMember(SampleGame.Cid);
        _stage.Saved.HeroesSquad.Members.Insert(0, new() { CharacterId = new("Retired") });
        _stage.Saved.HeroesSquad.Members.Insert(0, new() { CharacterId = SampleGame.Cid });

        Assert.Equal(["+Bob", "-Ann"], changes);
        var bob = Form().Members.Single();
        Assert.Equal(
            (SampleGame.Bob, 0.5f, 0f, false), (bob.CharacterId, bob.HealthNormalized.Value, bob.AttackPower.Value, bob.IsSelected));
        Assert.Equal(3, _stage.Saved.HeroesSquad.Members.Count);
    }

    [Fact]
    public void Where_health_does_not_last_every_hero_begins_fresh()
    {
        Form().Members[0].HealthNormalized.Value = 0.5f;
        _stage.Get<IGameConfigProvider>().Get().PersistentHealthConfig.Enabled = false;

        var ann = Form().Members[0];
        Assert.Equal((1f, true), (ann.HealthNormalized.Value, ann.IsSelected));
        ann.HealthNormalized.Value = 0;
        Assert.Equal(0.5f, _stage.Saved.CharacterSet.CharacterHealthSet[0].HealthNormalized);
    }

    private HeroSquad Form() => new(
        _stage.Saved.HeroesSquad,
        _stage.Get<ICharacterSetFactory>().Create(_stage.Saved.CharacterSet),
        _stage.Get<ICharacterConfiguration>(),
        _stage.Get<IPersistentHealthConfiguration>());
}
