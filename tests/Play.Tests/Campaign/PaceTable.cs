using Skyline.Configuration;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Missions.Phases;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Hud;
using Skyline.Units.Player;

namespace Skyline.Play.Tests.Campaign;

/// <summary>Prints a row for each finished mission: the figures by which the campaign is balanced.</summary>
internal sealed class PaceTable
{
    private readonly GameDriver _game;
    private readonly ITestOutputHelper _output;
    private double _rowStart;
    private float _travel;
    private float _fight;
    private int _deaths;
    private int _cash;
    private int _earned;
    private float _health = 1f;
    private float _lost;
    private bool _wasDead;
    private (double Start, float Seconds)? _clock;

    public PaceTable(GameDriver game, ITestOutputHelper output)
    {
        _game = game;
        _output = output;
        output.WriteLine($"{"Mission",-28} {"Result",-6} Seconds Travel Fight Minutes Deaths Damage Earned Skills Heroes Clock   Hero");
        game.Service<SignalBus>().Subscribe<SetActiveTimerPopupSignal>(
            signal => _clock = signal.State ? (Runtime.Current.Clock.GameTime, signal.Duration) : _clock);
    }

    /// <summary>Seconds since the last mission ended.</summary>
    public double RowSeconds => Now - _rowStart;

    /// <summary>The share of their health that the heroes have lost since the last mission ended.</summary>
    public float HealthLost => _lost;

    private static double Now => Runtime.Current.Clock.UnscaledTime;

    private GameState Saved => _game.Service<IGameStateStorage>().Get();

    /// <summary>Call once a frame.</summary>
    public void Sample(string activity)
    {
        var seconds = Runtime.Current.Clock.UnscaledFrameTime;
        _travel += activity == nameof(FollowIndicatorTask) ? seconds : 0f;
        _fight += activity == nameof(FightTask) ? seconds : 0f;
        var cash = Saved.Inventory.Cash.Amount;
        (_earned, _cash) = (_earned + Math.Max(0, cash - _cash), cash);
        if (_game.Service<IPlayerProvider>().IsPlayerExist)
        {
            var (health, isDead) = (_game.Hero.Health.Normalize, _game.IsHeroDead);
            _lost += Math.Max(0f, _health - health);
            _deaths += isDead && !_wasDead ? 1 : 0;
            _health = health;
            _wasDead = isDead;
        }
    }

    /// <summary>There is no result for a side mission that the story has cut short.</summary>
    public void Add(string mission, MissionState? result)
    {
        var outcome = result switch { null => "cut", MissionState.CompleteWithSuccess => "won", _ => "lost" };
        var clock = _clock is var (start, seconds) ? $"{Runtime.Current.Clock.GameTime - start:F0}/{seconds}" : "";
        var given = _game.Service<IConfigProviderService>().Get<GameConfig>()!.CharacterSet.SelectMany(static hero => hero.DefaultSkills);
        var skills = Saved.CharacterSet.Characters.SelectMany(static hero => hero.Skills).Count(skill => !given.Contains(skill.Id));
        _output.WriteLine($"{mission,-28} {outcome,-6} {RowSeconds,7:F0} {_travel,6:F0} {_fight,5:F0} {Now / 60,7:F1} "
            + $"{_deaths,6} {_lost,6:P0} {_earned,6} {skills,6} {_game.Service<IHeroesSquadService>().Members.Count,6} "
            + $"{clock,-7} {_game.HeroName}");
        _rowStart = Now;
        _travel = 0f;
        _fight = 0f;
        _deaths = 0;
        _lost = 0f;
        _clock = null;
    }
}
