using Skyline.App;
using Skyline.App.Installers;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Features.Metrics;
using Skyline.Missions.Phases;
using Skyline.Ui.Hud;

namespace Skyline.Tests.App;

public class GameSignalBusTests
{
    private readonly SignalBus _signals = new();
    private readonly GameSignalBus _bus;

    public GameSignalBusTests()
    {
        SignalsBindingUtility.DeclareSignals(_signals);
        _bus = new GameSignalBus(_signals);
    }

    [Fact]
    public void Both_sides_of_the_bus_hear_each_other()
    {
        List<string> heard = [];
        Action<HideAlertSignal> handler = signal => heard.Add(signal.Name);
        _bus.Subscribe(handler);
        _signals.Subscribe<HideAlertSignal>(() => heard.Add("direct"));

        _signals.Fire(new HideAlertSignal("one"));
        _bus.Unsubscribe(handler);
        _bus.Unsubscribe(handler);
        _bus.Fire(new HideAlertSignal("two"));

        Assert.Equal(["one", "direct", "direct"], heard);
    }

    [Fact]
    public void A_metric_reaches_all_who_count()
    {
        var metric = new KillEnemyMetric(new("Business"));
        IGameMetric? heard = null;
        ((IGameMetricObservable)_bus).Subscribe(signal => heard = signal.GameMetric);

        _bus.WriteMetric(metric);

        Assert.Same(metric, heard);
        Assert.Equal(new KillEnemyMetric(new("Business")), metric);
    }

    [Fact]
    public void The_way_to_a_place_is_hidden_by_the_text_of_the_place() =>
        Assert.Equal(new HideMissionIndicatorSignal("Roof"), new HideMissionIndicatorSignal(new SpawnPointId("Roof")));
}
