/*
 * Drives a game frame by frame and checks what a frame does: the order of its phases, how many
 * fixed steps it runs, how far an error in a component reaches, and that a settled game allocates
 * nothing. The tests first set up callbacks or objects, then call Frames and read the story, the
 * clock, the log or an object.
 */
using System.Collections;
using Skyline.Engine.Core;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Core;

public sealed class FrameTests : GameTest
{
    private sealed class Walker : Component
    {
        protected override void OnStep() => Object.Position += Object.Forward * Runtime.Clock.StepTime;

        protected override void OnFrame() => Object.Rotation = Maths.Euler(0, (float)Runtime.Clock.GameTime, 0);

        /// <summary>
        /// Indexing the first child fails on an object without one, so a Walker needs an object
        /// built by PlaceWithChild.
        /// </summary>
        protected override void OnLateFrame() => _ = Object.Children[0].Position;
    }

    private sealed class Faulty : Component
    {
        protected override void OnFrame() => throw new InvalidOperationException("broken");
    }

    [Fact]
    public void A_frame_runs_its_phases_in_order_with_the_steps_that_are_due()
    {
        foreach (var phase in Enum.GetValues<FramePhase>())
        {
            Game.On(phase, () => Story.Add($"{phase}"));
        }

        // Time left over is carried on: 1.9 steps run one and leave 0.9, and the next 1.1 make it
        // 2.0, so that frame runs two.
        Frames(1, 1.9f / 60f);
        const string Step = "StepCallbacks StepTicks StepWaits StepSimulation StepContacts ";
        const string Rest =
            "PointerEvents FrameCallbacks FrameTicks ClipEvents FrameWaits Samples Poses LateCallbacks LateTicks Cameras " +
            "AfterCameras Layout Rendering EndOfFrame Cleanup";
        Assert.Equal("Input " + Step + Rest, Told());
        Frames(1, 1.1f / 60f);
        Assert.Equal("Input " + Step + Step + Rest, Told());
    }

    [Fact]
    public void A_long_frame_is_cut_and_a_paused_one_has_no_steps()
    {
        Frames(1, 5f);
        // Five seconds are cut to 0.1, which holds six steps of 1/60, while RealTime still counts
        // all five.
        Assert.Equal((0.1f, 6L, 5.0), (Game.Clock.FrameTime, Game.Clock.Step, Game.Clock.RealTime));
        Game.Clock.TimeScale = 0f;
        Frames(10);
        Assert.Equal((0f, 6L, 11L), (Game.Clock.FrameTime, Game.Clock.Step, Game.Clock.Frame));
    }

    [Fact]
    public void An_error_ends_one_call_only_and_names_its_object()
    {
        using var log = new LogLines();
        PlaceWithChild<Faulty>("the faulty one");
        var walker = PlaceWithChild<Walker>("the walker");
        Frames(2);
        // One entry for each of the two frames, so Faulty is called again after it has thrown.
        Assert.Equal(2, log.Count);
        Assert.Contains("the faulty one", log[0]);
        Assert.NotEqual(default, walker.Object.Position);
    }

    [Fact]
    public void A_steady_game_allocates_nothing()
    {
        for (var i = 0; i < 500; i++)
        {
            PlaceWithChild<Walker>($"{i}").StartCoroutine(Turn());
        }

        // These frames get one-time allocations, such as the array in Turn, out of the way before
        // the measured hundred.
        Frames(10);
        Assert.Equal(0, Garbage.Of(() => Frames(100)));

        static IEnumerator Turn()
        {
            Wait[] waits = [Wait.NextFrame, Wait.Seconds(0.1), Wait.Step, Wait.EndOfFrame, Wait.RealSeconds(0.05)];
            for (var i = 0; ; i++)
            {
                yield return waits[i % waits.Length];
            }
        }
    }

    private T PlaceWithChild<T>(string name) where T : Component, new()
    {
        var thing = new SceneObject(name);
        _ = new SceneObject("child", thing);
        thing.Add<T>();
        return Game.Scenes.Add(thing).Require<T>();
    }
}
