/*
 * Checks the geometry and lifetime of trails, particles and lines without a graphics device. Place
 * puts an effect into the running game, Frames lets time pass, and Quads draws the effect into the
 * shared quad buffer and counts the result. Tests that look at vertices read that buffer
 * afterwards, so they see the effect drawn last.
 */
using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Rendering;

public class EffectTests : GameTest
{
    private readonly EffectQuads _quads = new();

    [Fact]
    public void A_trail_follows_its_object_and_expires()
    {
        var trail = Place(new Trail { Lifetime = 0.25f, Spacing = 0.5f, Width = 0.2f });
        for (var i = 0; i < 60; i++)
        {
            trail.Object.Position += Vector3.UnitX * 0.1f;
            Frames(1);
        }

        // A quarter of a second at six metres a second, in steps of half a metre.
        Assert.InRange(Quads(trail), 2, 5);
        // After 60 moves of 0.1 the head is at 6. Points live for 0.25 s, or 1.5 metres, so the
        // tail is near 4.5, give or take one spacing.
        var reach = Span(trail);
        Assert.InRange(reach.Max, 5.9f, 6.1f);
        Assert.InRange(reach.Min, 4f, 5f);

        trail.IsEmitting = false;
        // Twenty frames are a third of a second, longer than the last point lives.
        Frames(20);
        Assert.Equal(0, Quads(trail));
    }

    [Fact]
    public void Particles_are_emitted_by_burst_and_rate_and_expire()
    {
        var effect = Place(new ParticleEffect(new ParticleSettings
        {
            Burst = 10, Rate = 60f, Duration = 0.5f, Lifetime = (0.3f, 0.3f), Speed = (2f, 2f), Spread = 0f, Size = (0.1f, 0.1f),
        }));
        Frames(1);
        // The burst of 10 and one particle from the rate, which gives one per frame.
        Assert.Equal(11, effect.Count);
        Frames(14);
        Assert.Equal(25, effect.Count);
        // In frame 21 only the last 18 frames' particles, 0.3 s worth, are still alive.
        Frames(6);
        // The burst is gone; the rate goes on.
        Assert.InRange(effect.Count, 17, 19);
        // Emission ends after 30 frames and the last particle 18 later, well before frame 61.
        Frames(40);
        Assert.True(effect.IsDone);
        Assert.Equal(0, Quads(effect));

        Game.Clock.TimeScale = 0f;
        effect.Play();
        // With time stopped, only this explicit call moves the effect on; the frames below must
        // not.
        effect.Simulate(0.2f);
        var count = effect.Count;
        Frames(30);
        Assert.Equal(count, effect.Count);
    }

    [Fact]
    public void Dust_neither_sinks_into_the_ground_nor_shines_at_night()
    {
        var dust = Place(new ParticleEffect(new ParticleSettings
        {
            Burst = 20, Speed = (2f, 4f), Size = (1f, 1f), Gravity = 9f, StaysAboveOrigin = true, IsLit = true,
        }));
        dust.Object.Position = Vector3.UnitZ * 20f;
        Game.Rendering.Daylight.SkyLight = new Color(0.2f, 0.2f, 0.4f);
        Game.Rendering.Daylight.SunColor = new Color(0.1f, 0.1f, 0.2f);
        Frames(12);
        Assert.Equal(20, Quads(dust));
        // Four corners make one puff and their mean height is its centre, which must stay above
        // the origin in spite of gravity. Its blue must fit the dim light set above, 0.4 from the
        // sky and 0.2 from the sun.
        Assert.All(_quads.Vertices.ToArray().Chunk(4), static puff =>
        {
            Assert.InRange(puff.Average(static corner => corner.Position.Y), 0.42f, 3f);
            Assert.InRange(puff[0].Color.Z, 0.3f, 0.6f);
        });
    }

    [Fact]
    public void A_line_faces_the_camera_and_keeps_its_width()
    {
        var line = Place(new Line { Width = 0.4f, WidthCurve = Curve.Linear((0f, 1f), (1f, 0.5f)) });
        line.Set(new Vector3(-1f, 0f, 5f), new Vector3(1f, 0f, 5f));
        Assert.Equal(1, Quads(line));
        var points = _quads.Vertices;
        // The curve scales the width: 0.4 * 1 at the first end and 0.4 * 0.5 at the second.
        Assert.Equal(0.4f, Vector3.Distance(points[0].Position, points[1].Position), 1e-4f);
        Assert.Equal(0.2f, Vector3.Distance(points[2].Position, points[3].Position), 1e-4f);
        Assert.All(points.ToArray(), static p => Assert.Equal(5f, p.Position.Z, 1e-4f));
    }

    private T Place<T>(T effect) where T : Effect
    {
        Game.Scenes.Add(new SceneObject("Effect").Add(effect).Object);
        return effect;
    }

    private int Quads(Effect effect)
    {
        _quads.Begin(new Camera());
        effect.Draw(_quads);
        return _quads.Vertices.Length / 4;
    }

    private (float Min, float Max) Span(Effect effect)
    {
        // Called to refill the buffer, not for its count. Min and Max throw if nothing was drawn.
        Quads(effect);
        var places = _quads.Vertices.ToArray().Select(static p => p.Position.X).ToArray();
        return (places.Min(), places.Max());
    }
}
