using Skyline.Ai;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;
using Skyline.Ui.Framework.Windows;
using Skyline.Units.Player;

namespace Skyline.Play.Tests.Endurance;

/// <summary>Checks several times a second what must hold however the game is played, and notes what doesn't.</summary>
internal sealed class InvariantMonitor : IDisposable
{
    private const int FramesBetweenChecks = 6;

    private readonly GameDriver _game;
    private readonly UnitInvariants _units;
    private readonly StreetInvariants _streets;
    private readonly ScreenInvariants _screen;
    private readonly CrowdInvariants _crowd;
    private readonly SaveInvariants _save;
    private readonly MemoryInvariants _memory;
    private readonly RestartInvariants _restarts;
    private double _nextMinute = Runtime.Current.Clock.UnscaledTime + 50;

    /// <summary>Create it once the hero stands in the city.</summary>
    public InvariantMonitor(GameDriver game, Func<string> describeActivity)
    {
        _game = game;
        Faults = new FaultList(() => $"{Runtime.Current.Clock.UnscaledTime:0} s, {describeActivity()}, "
            + $"{game.Service<IViewInfoProvider>().GetCurrentViewName()}, {UnitInvariants.Describe(game.Hero)}");
        _units = new UnitInvariants(game, Faults);
        _streets = new StreetInvariants(game, Faults);
        _screen = new ScreenInvariants(game, Faults);
        _crowd = new CrowdInvariants(game, Faults);
        _save = new SaveInvariants(game, Faults);
        _memory = new MemoryInvariants(Faults);
        _restarts = new RestartInvariants(game, Faults);
        Log.Written += Hear;
    }

    public FaultList Faults { get; }

    /// <summary>Call it once a frame.</summary>
    public void Watch()
    {
        var frame = Runtime.Current.Clock.Frame;
        if (frame % FramesBetweenChecks != 0 || !_game.Service<IPlayerProvider>().IsPlayerExist)
        {
            return;
        }

        _screen.Check();
        _units.Check(_game.Hero);
        foreach (var enemy in _game.Service<IActiveEnemyProvider>().AllEnemies)
        {
            if (enemy.IsExist)
            {
                _units.Check(enemy);
            }
        }

        _crowd.Check();
        _restarts.Check();
        _streets.Check();
        if (frame % 240 == 0)
        {
            _save.Check();
        }

        if (frame % 600 == 0)
        {
            _units.Forget();
            _streets.Forget();
            Faults.Forget(static subject => subject is Component { IsAlive: false });
        }

        if (Runtime.Current.Clock.UnscaledTime >= _nextMinute)
        {
            _nextMinute += 60;
            _memory.Check();
        }
    }

    public void Dispose()
    {
        _restarts.Dispose();
        Log.Written -= Hear;
    }

    private void Hear(LogLevel level, string line)
    {
        if (level >= LogLevel.Warning)
        {
            // Lines that differ only in numbers are one fault.
            Faults.Note($"{level}: {string.Concat(line.Split('\n')[0].Where(static letter => !char.IsDigit(letter)))}", line);
        }
    }
}
