using Skyline.Engine.Core.Signals;
using Skyline.TestSupport;
using Skyline.Units.Creation;
using Skyline.Units.Events;
using Skyline.Units.Player;

namespace Skyline.Tests.Units.Player;

public sealed class PlayerProviderTests : UnitTest
{
    [Fact]
    public void Whoever_listens_to_the_player_follows_it_from_hero_to_hero()
    {
        var factory = Dummy.Of<IUnitFactory>();
        var signals = new SignalBus();
        UnitEventBus.DeclareSignals(signals);
        using var provider = new PlayerProvider(factory, signals);
        provider.Initialize();
        provider.Subscribe<SubtractHealthSignal>(signal => Story.Add($"{signal.Health}"));
        Assert.False(provider.IsPlayerExist);

        var first = Spawn(10);
        var second = Spawn(20);
        Spawn(second);
        first.Events.Fire(new SubtractHealthSignal(1));
        second.Events.Fire(new SubtractHealthSignal(2));
        Assert.Equal("2", Told());
        Assert.Equal(20, provider.Health.Value);

        first.State.SetHealth(5);
        second.State.SetHealth(15);
        Frames(1);
        Assert.Equal(15, provider.Health.Value);
        second.IsExist = false;
        Assert.False(provider.IsPlayerExist);

        StubUnit Spawn(object player)
        {
            if (player is not StubUnit unit)
            {
                unit = NewUnit();
                unit.State.InitHealthLimit((int)player);
                var own = new SignalBus(signals);
                UnitEventBus.DeclareSignals(own);
                unit.Events = new UnitEventBus(own);
            }

            Dummy.Raise(factory, nameof(IUnitFactory.OnSpawnPlayer), unit);
            return unit;
        }
    }
}
