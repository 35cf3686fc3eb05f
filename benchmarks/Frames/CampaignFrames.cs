/*
 * Lets an autopilot play the campaign without a window, and prints a summary of the frame times
 * and a line for each slow frame. Run checks the arguments; Print starts the game through a
 * scenario, plays the first level unmeasured and then measures frame after frame until the last
 * level is passed. The autopilot ticks inside the frame, but FrameWatch takes its time out again.
 * If causes are wanted, a stack sampler runs alongside, and its findings are matched to the slow
 * frames by index.
 */
using System.Numerics;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Signals;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenarios;
using Skyline.Metagame.Core.SavedGame;
using Skyline.Services.Scenes;
using Skyline.TestSupport;
using Skyline.TestSupport.Autopilot;
using Skyline.Ui.Framework.Windows;

namespace Skyline.Benchmarks.Frames;

/// <summary>Plays missions of the campaign without drawing, and tells why each frame over 8 ms took so long.</summary>
internal sealed class CampaignFrames
{
    private readonly GameDriver _player = new()
    {
        PlaysCampaign = true, PlaysSideMissions = true, HasEncounters = true, OffersTrials = true, WarmsUpAssets = true, HasStreetLife = true,
    };
    private readonly Runtime _game;
    private readonly int _firstLevel;
    /// <summary>
    /// Set by Start while the opening scenario plays, so nothing may tick it before that.
    /// </summary>
    private CampaignAutopilot _autopilot = null!;

    private CampaignFrames(Runtime game, int firstLevel)
    {
        _game = game;
        _firstLevel = firstLevel;
    }

    /// <summary>
    /// Read anew from the saved progress at each use, which is how the loops in Print notice that a
    /// mission is over.
    /// </summary>
    private int Level => _player.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel;

    /// <summary>Returns the exit code.</summary>
    public static int Run(string[] options)
    {
        // Takes three arguments and at most one more, which has to be --causes. The size must
        // split into exactly two numbers: 1280x720 passes, 1280 alone doesn't.
        if (options is not [var size, var first, var last, .. var rest] || size.Split('x') is not [var width, var height]
            || !float.TryParse(width, out var x) || !float.TryParse(height, out var y)
            || !int.TryParse(first, out var firstLevel) || !int.TryParse(last, out var lastLevel) || rest is not ([] or ["--causes"]))
        {
            Console.Error.WriteLine("Give the screen's size, the first and the last level, such as: campaign 1280x720 3 12 --causes");
            return 2;
        }

        if (lastLevel <= firstLevel)
        {
            Console.Error.WriteLine("The first level only warms the game up, so the last one has to be a later one.");
            return 2;
        }

        using var game = new Runtime(new ManualTimeSource(), seed: Scenario.Seed);
        game.Ui.ScreenSize = game.Cameras.Output.Size = new Vector2(x, y);
        // By now rest is empty or holds just --causes, so one element means that causes are
        // wanted.
        new CampaignFrames(game, firstLevel).Print(lastLevel, explains: rest is [_]);
        return 0;
    }

    private void Print(int lastLevel, bool explains)
    {
        _player.Starting = Start;
        using (var start = new ScenarioPlayer(_player.Load("The campaign"), _game))
        {
            while (!start.IsOver)
            {
                Frame();
            }

            start.ThrowIfFailed();
        }

        _player.MeshWarmup.Wait();
        // The value is dropped; reading it here gets any work behind the property done before
        // frames are measured.
        _ = GameDriver.Plan;
        var watch = new FrameWatch(_game);
        // Added after the watch's own handler for this phase, so the tick comes once Input has
        // been closed. Exclude moves the watch's mark forward by the tick's time, or the next
        // phase would be charged for it.
        _game.On(FramePhase.Input, () => watch.Exclude(_autopilot.Tick));
        while (Level == _firstLevel)
        {
            Frame();
        }

        // The first mission warms the game up.
        using var sampler = explains ? new StackSampler() : null;
        var garbage = new IdleCollector();
        // The last level is played too: with 12 given, the loop ends when the progress reaches 13.
        while (Level <= lastLevel)
        {
            if (watch.Measure(Frame, Describe))
            {
                // One mark for each slow frame, in the order in which the watch keeps them; the
                // printing below relies on it to pair causes[i] with Slow[i].
                sampler?.Mark();
            }
            else
            {
                // As the window does while it waits for the display.
                garbage.Run();
            }
        }

        Console.WriteLine(watch.Summarize());
        var causes = sampler?.Explain(watch.Slow).ToArray() ?? [];
        for (var i = 0; i < watch.Slow.Count; i++)
        {
            Console.WriteLine(watch.Slow[i]);
            if (i < causes.Length)
            {
                Console.WriteLine($"           {causes[i]}");
            }
        }
    }

    private void Start()
    {
        _autopilot = new CampaignAutopilot(_player, managesSquad: true);
        // The level is set when a scene has loaded and not right here, because the signal's
        // handler does it.
        _player.Service<SignalBus>().Subscribe<SceneLoadedSignal>(
            () => _player.Service<IGameStateStorage>().Get().CampaignProgress.CurrentLevel = _firstLevel);
    }

    private string Describe() =>
        $"level {Level}, {_player.Service<IViewInfoProvider>().GetCurrentViewName()}, {_autopilot.Activity}";

    private void Frame()
    {
        _game.Frame(Scenario.FrameTime);

        // Poses are worked out for whoever looks at them, as drawing does.
        foreach (var skin in _game.Rendering.SkinnedMeshes)
        {
            _ = skin.BoneMatrices.Length;
        }
    }
}
