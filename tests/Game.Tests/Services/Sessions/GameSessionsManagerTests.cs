using Skyline.Engine.Core.Signals;
using Skyline.Engine.Storage;
using Skyline.Services.Reporting;
using Skyline.Services.Sessions;
using Skyline.TestSupport;

namespace Skyline.Tests.Services.Sessions;

public sealed class GameSessionsManagerTests : GameTest
{
    [Fact]
    public void Only_time_with_the_players_attention_counts_and_the_end_is_reported_before_it_is_saved()
    {
        var signals = new SignalBus();
        signals.Declare<AnalyticEventSignal>();
        Game.Preferences.SetProtected("TotalPlayTime", "1000");
        var sessions = new GameSessionsManager(Game, signals);
        signals.Subscribe<AnalyticEventSignal>(signal => Story.Add($"{signal.Action} {signal.Reason} {Stored(Game.Preferences)}"));
        sessions.Initialize();

        Frames(905, 0.1f);
        Game.ChangeFocus(false);
        Frames(10, 0.1f);
        Assert.Equal(("91500", 91500L, 0L), (Stored(Game.Preferences), sessions.TotalGameTime, sessions.CurrentSessionLasted));
        Game.ChangeFocus(true);
        Frames(5, 0.1f);
        Assert.Equal(500, sessions.CurrentSessionLasted);
        Game.Dispose();
        Assert.Equal("Fail GameClosed 91500", Told());
        Assert.Equal("92000", Stored(Game.Preferences));
    }

    private static string Stored(Preferences preferences) => preferences.GetString("TotalPlayTime");
}
