using Skyline.Configuration;
using Skyline.Debugging;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.Configuration;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Services.Scenes;
using Skyline.TestSupport;

namespace Skyline.Play.Tests.Endurance;

/// <summary>Scripted players play wildly while <see cref="InvariantMonitor"/> watches.</summary>
[Trait("Length", "Long")]
public sealed class SoakScenarios(ITestOutputHelper output)
{
    private readonly Random _random = new(Effort.Seed);
    private InvariantMonitor _monitor = null!;

    [Fact]
    public void Nothing_goes_wrong_for_long_in_busy_streets()
    {
        var game = new GameDriver { HasStreetLife = true, Debug = new DebugSession(snapshots: null) };
        FreePlayer player = null!;
        Play(
            game.Begin("free play").Do("hire everybody", () =>
            {
                game.Service<IConfigProviderService>().Get<GameConfig>()!.CharacterSet.Skip(1).ToList().ForEach(hero => game.Hire(hero.Id));
                game.Service<ICheatService>().UnlockAllCharacterSkills();
                Watch(game, () => player.Activity);
                player = new FreePlayer(game, _random, _monitor.Faults);
                Runtime.Current.Coroutines.Start(player.Play());
            }),
            static () => { });
    }

    [Fact]
    public void Nothing_goes_wrong_for_long_in_an_interrupted_campaign()
    {
        var game = new GameDriver
        {
            PlaysCampaign = true, OffersTrials = true, PlaysSideMissions = true, HasEncounters = true,
            PlaysTutorials = _random.Next(2) == 0, Debug = new DebugSession(snapshots: null),
        };
        CampaignPlayer player = null!;
        game.Starting = () =>
        {
            player = new CampaignPlayer(game, _random);
            game.Service<SignalBus>().Subscribe<SceneLoadedSignal>(() =>
            {
                var progress = game.Service<IGameStateStorage>().Get().CampaignProgress;
                progress.CurrentLevel = Math.Max(progress.CurrentLevel, Effort.FirstLevel);
            });
        };
        Play(game.Load("campaign").Do("watch", () => Watch(game, () => player.Activity)), () => player.Play());
    }

    private void Watch(GameDriver game, Func<string> describeActivity)
    {
        _monitor = new InvariantMonitor(game, describeActivity);
        _monitor.Faults.Found += output.WriteLine;
    }

    /// <summary>Errors don't end the play: hours may lie between two faults.</summary>
    private void Play(Scenario beginning, Action act)
    {
        using var game = new Runtime(new ManualTimeSource(), seed: Scenario.Seed);
        using (var player = new ScenarioPlayer(beginning, game))
        {
            while (!player.IsOver)
            {
                game.Frame(Scenario.FrameTime);
            }

            player.ThrowIfFailed();
        }

        using (_monitor)
        {
            game.On(FramePhase.Input, () =>
            {
                act();
                _monitor.Watch();
            });
            for (var end = game.Clock.UnscaledTime + Effort.Minutes * 60; game.Clock.UnscaledTime < end;)
            {
                game.Frame(NextFrameTime());
            }
        }

        Assert.Empty(_monitor.Faults.Lines);
    }

    /// <summary>Every other seed plays as on a busy computer: at 240 to 30 frames a second, with a hitch every second or so.</summary>
    private float NextFrameTime()
    {
        if (Effort.Seed % 2 != 0)
        {
            return Scenario.FrameTime;
        }

        return _random.Next(60) == 0 ? 0.05f + 0.25f * _random.NextSingle() : 1f / (30f + 210f * _random.NextSingle());
    }
}
