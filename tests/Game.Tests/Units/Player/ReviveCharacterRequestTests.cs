using Skyline.Engine.Core;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Tests.Combat;
using Skyline.Ui.Framework.Windows;
using Skyline.Ui.Hud.Respawn;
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
}
