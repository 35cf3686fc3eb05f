using System.Numerics;
using Skyline.Content.Heroes.Shared.Strands;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.Engine.Timeline;
using Skyline.Presentation.Cameras;
using Skyline.Presentation.Webs;
using Skyline.Presentation.Webs.Timeline;
using Skyline.TestSupport;

namespace Skyline.Tests.Presentation;

public sealed class TimelineTests : GameTest
{
    [Fact]
    public void A_timeline_moves_in_its_own_space_at_its_speed_and_stops_once()
    {
        var (director, thing) = (Place<TimelineDirector>(), Game.Scenes.Add(new SceneObject("Thing")));
        director.Object.SetPositionAndRotation(Maths.Up, Maths.Euler(0f, 90f, 0f));
        director.Duration = 2f;
        director.Tracks.AddRange(
            new TransformTrack { Binding = thing, Keys = [new(0f, default, default), new(2f, Maths.Forward * 4f, default)] },
            new ActivationTrack { Binding = thing, Clips = [new ClipSpan(0f, 0.5f)] },
            new SignalTrack { Markers = [(1.5f, () => Story.Add("late")), (0f, () => Story.Add("first"))] });
        director.Stopped += () => Story.Add("stopped");

        director.Play();
        director.Object.Add<TimelineTimeScale>().TimeScale = 0.5f;
        Frames(120);
        Assert.True(Vector3.Distance(new Vector3(2f, 1f, 0f), thing.Position) < 0.01f);
        Assert.False(thing.IsActive);

        director.Stop();
        director.Stop();
        Frames(120);
        Assert.True(thing.IsActive);
        Assert.Equal("first stopped", Told());
    }

    [Fact]
    public void A_strand_grows_with_its_weight_and_fades_where_it_was_last_attached()
    {
        var director = Place<TimelineDirector>();
        var (hand, wall) = (Link(Vector3.Zero), Link(Maths.Forward * 10f));
        var strand = director.Object.Add(new TimelineMathWebController { Line = director.Object.Add<Line>() });
        director.Duration = 5f;
        director.Tracks.Add(new MathWebTrack
        {
            Binding = strand,
            Clips =
            [
                new(new(0f, 1f, EaseIn: 1f), WebState.Spawn, WebShapes.Thrown, hand, wall),
                new(new(1f, 1f), WebState.Spawned, WebShapes.Thrown, hand, wall),
                new(new(2f, 1f, EaseOut: 1f), WebState.Destroy, WebShapes.Released, hand, wall),
            ],
        });

        director.Play();
        Frames(30);
        Assert.Equal(5f, strand.Finish.Z, 0.1f);

        Frames(100);
        wall.Anchor.Position = Maths.Up;
        Frames(20);
        Assert.Equal(10f, strand.Finish.Z, 0.1f);
        Assert.Equal(0.5f, strand.Line.Opacity, 0.05f);

        Frames(60);
        Assert.Equal(0f, strand.Line.Opacity);
    }

    private PositionLink Link(Vector3 position)
    {
        var anchor = Game.Scenes.Add(new SceneObject("Anchor") { Position = position });
        return anchor.Add(new PositionLink { Anchor = anchor });
    }
}
