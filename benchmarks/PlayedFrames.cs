/*
 * Plays the game through scripted input and prints frame times and allocations for a fight and for
 * travelling between corners of the city. Print creates one runtime, Start brings the player into
 * the game and adds enemies, and Measure then runs each activity as a sequence, frame by frame.
 * Both measurements use the same game one after the other, so the second begins in the state that
 * the first has left.
 */
using System.Collections;
using System.Diagnostics;
using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Numerics;
using Skyline.Engine.Running;
using Skyline.Engine.Scenarios;
using Skyline.Engine.Sequences;
using Skyline.Engine.Time;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Play.Tests;
using Skyline.Play.Tests.Touring;
using Skyline.Units.Creation;
using Skyline.Units.Presets;

namespace Skyline.Benchmarks;

/// <summary>Plays the real game by gamepad without drawing it, and tells what its frames cost in a fight and in full swing.</summary>
internal sealed class PlayedFrames
{
    private const float FullSwing = 25f;
    private const int ExtraEnemies = 17;

    private static readonly Vector2[] Corners = [new(600f, 0f), new(-600f, 312f), new(35f, -600f), new(412f, 600f)];

    private readonly Roamer _player = new();
    private readonly Runtime _game;
    private readonly Pilot _pilot;

    private PlayedFrames(Runtime game)
    {
        _game = game;
        // The fixed seed gives the pilot the same random numbers in every run, which keeps runs
        // comparable.
        _pilot = new Pilot(_player, new Random(1));
    }

    public static void Print()
    {
        using var game = new Runtime(new ManualTimeSource(), seed: Scenario.Seed);
        var frames = new PlayedFrames(game);
        frames.Start();
        Console.WriteLine("Budget: half of the frames up to 4 ms, 99 of 100 up to 8 ms, 16 KB of garbage a frame.");
        frames.Measure("A fight with 20 enemies", frames._pilot.Fight(), static () => true);
        // Only frames in which the hero is faster than FullSwing count, so starting, turning and
        // landing don't lower the figures.
        frames.Measure("Swinging at full speed", frames.Swing(), () => frames._player.Hero.Body.Velocity.Length() > FullSwing);
    }

    private void Start()
    {
        using var start = new ScenarioPlayer(_player.Begin("Start").Wait(1), _game);
        while (!start.IsOver)
        {
            Frame();
        }

        // Stops here if the opening scenario failed, since the services and the position below
        // need a started game.
        start.ThrowIfFailed();
        var units = _player.Service<IUnitFactory>();
        var preset = _player.Service<IUnitsDatabase>().Get(new UnitId("City_Melee_GangRed"));
        for (var i = 0; i < ExtraEnemies; i++)
        {
            var side = Maths.Euler(0f, 360f * i / ExtraEnemies, 0f);
            // The enemies form a ring of radius 5 around a point 13 ahead of the player, about 21
            // degrees apart. The first has no rotation and stands 13 + 5 = 18 ahead.
            var place = _player.Position + Maths.Forward * 13f + Vector3.Transform(Maths.Forward * 5f, side);
            units.SpawnEnemy(preset, place, side, new BotsBrainId("Crowd"), new EnemyGroupId("Crowd"), true).IsActive = true;
        }
    }

    private IEnumerator Swing()
    {
        foreach (var corner in Corners)
        {
            yield return _pilot.Travel(corner);
        }
    }

    private void Measure(string what, IEnumerator play, Func<bool> counts)
    {
        var (times, garbage) = (new List<double>(), new List<long>());
        // The sequence advances only through the frames played in the loop, which ends when it is
        // no longer running.
        for (var playing = _game.Sequences.Start(play); playing.State == SequenceState.Running;)
        {
            // The counter covers this thread alone, so allocations on other threads are not in the
            // figures.
            var (began, bytes) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            Frame();
            var (time, left) = (Stopwatch.GetElapsedTime(began), GC.GetAllocatedBytesForCurrentThread() - bytes);
            // Asked after the frame and outside the timed span; a frame that doesn't count is
            // still played.
            if (counts())
            {
                times.Add(time.TotalMilliseconds);
                garbage.Add(left);
            }
        }

        // Share picks by position and the longest time is read from the end, so both lists must be
        // in ascending order first.
        times.Sort();
        garbage.Sort();
        Console.WriteLine(
            $"{what}, {times.Count} frames: half up to {Share(times, 0.5):F2} ms, 99 of 100 up to {Share(times, 0.99):F2} ms, "
            + $"the longest {times[^1]:F1} ms; garbage {garbage.Average() / 1024:F1} KB a frame, "
            + $"99 of 100 up to {Share(garbage, 0.99) / 1024d:F1} KB");
    }

    /// <summary>
    /// Needs a sorted list that isn't empty and a share below 1: of 1000 values, 0.5 takes index
    /// 500.
    /// </summary>
    private static T Share<T>(List<T> sorted, double share) => sorted[(int)(sorted.Count * share)];

    /// <summary>
    /// Used both for the start and for measuring, so the reading of the poses is part of each
    /// measured time.
    /// </summary>
    private void Frame()
    {
        _game.Frame(Scenario.FrameTime);

        // Poses are worked out for whoever looks at them, as drawing does.
        foreach (var skin in _game.Drawing.Bodies)
        {
            _ = skin.Palette.Length;
        }
    }
}
