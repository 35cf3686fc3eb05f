using Skyline.Combat.Damage;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Features.Skins;
using Skyline.Missions.Flow;
using Skyline.Tests.Combat;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Respawn;
using Skyline.Units;
using Skyline.Units.Attributes;
using Skyline.Units.Player;
using Skyline.Units.Services;

namespace Skyline.Tests.Units.Player;

public sealed class ReviveCharacterRequestTests : IDisposable
{
    private readonly FightFixture _stage = new();
    private readonly IReviveCharacterRequest _request;
    private readonly RespawnViewModel _popup;
    private readonly CharacterId _hero = new("Velkar");

    public ReviveCharacterRequestTests()
    {
        _request = _stage.Get<IReviveCharacterRequest>();
        _popup = _stage.Get<IPopupProvider>().Get<RespawnViewModel>(asSingle: true);
        _popup.TryShow.AddListener(_popup.Show.Execute);
    }

    private static float TimeScale => Runtime.Current.Clock.TimeScale;

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void The_game_stands_still_from_the_delay_until_the_choice_and_leaves_other_slowdowns_alone()
    {
        var chosen = 0;
        _stage.Get<ITimeScaleService>().SetTimeScale(0.5f);
        _request.Build(_hero).SetFirstOptionAction(() => chosen++).Start(1f);
        _stage.Play(1.9f);
        Assert.Equal(0.5f, TimeScale);
        _stage.Play(0.2f);
        Assert.Equal(0f, TimeScale);

        _popup.Retry.Execute();
        _request.Reset();
        _popup.Retry.Execute();
        Assert.Equal((1, 0.5f), (chosen, TimeScale));
    }

    [Fact]
    public void A_new_request_drops_the_one_that_waits()
    {
        _request.Build(_hero).Start(0.5f);
        _request.Build(_hero);
        _stage.Play(1f);
        Assert.Equal(1f, TimeScale);
    }

    [Fact]
    public void A_hero_who_lies_dead_when_a_mission_ends_gets_up_and_is_asked_nothing()
    {
        var (signals, hero) = (_stage.Get<SignalBus>(), _stage.SpawnHero());
        Action[] ends =
        [
            () => signals.Fire(new CampaignMissionCompleteStartSignal(1)), () => signals.Fire(new CampaignMissionPreparedSignal()),
            () => signals.Fire(new SideMissionCompletedSignal(null!, false)), () => signals.Fire(new SideMissionFailedSignal(null!)),
            () => signals.Fire(new EncounterStatusChangedSignal(null!, EncounterStatus.Complete)),
        ];
        foreach (var end in ends)
        {
            Kill(hero);
            end();
            _stage.Play(4f);
            Assert.False(hero.State.Attributes.HasAny(UnitAttributesUtility.DeadAttributes));
            Assert.Equal((1f, 1f), (hero.Health.Normalize, TimeScale));
        }
    }

    [Fact]
    public void New_clothes_raise_nobody()
    {
        var hero = _stage.SpawnHero();
        Kill(hero);
        _stage.Get<SignalBus>().Fire(new CharacterSkinSelectedSignal(new CharacterSkinId("Any")));
        Assert.True(
            _stage.Get<IPlayerProvider>().Player is { } next && next != hero && next.State.Attributes.Has(UnitAttributesUtility.Dead));
        _stage.Play(4f);
        Assert.Equal(0f, TimeScale);
    }

    private void Kill(IUnit hero)
    {
        hero.CombatManager.TakeHit(new DamageObject { Data = new DamageData { Damage = 1e6f } });
        Assert.True(_stage.PlayUntil(() => hero.State.Attributes.Has(UnitAttributesUtility.Dead)));
    }
}
