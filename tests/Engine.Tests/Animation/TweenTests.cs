using System.Collections;
using System.Numerics;
using Skyline.Engine.Animation.Tweens;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Coroutines;
using Skyline.Engine.Scenes;
using Skyline.TestSupport;

namespace Skyline.Engine.Tests.Animation;

public sealed class TweenTests : GameTest
{
    private float _value;
    private Vector3 _vector = Vector3.One;

    [Fact]
    public void Appended_tweens_follow_and_joined_ones_run_together()
    {
        var completed = 0;
        var sequence = new TweenSequence { Delay = 0.1f }
            .Append(To(1f, 0.2f))
            .Join(Tween.By(() => _vector, v => _vector = v, Vector3.UnitX, 0.1f, Ease.Linear, delay: 0.1f))
            .Wait(0.1f)
            .Append(To(3f, 0.1f));
        sequence.Completed += () => completed++;
        sequence.Play();

        AssertAfter(0.1f, 0f);
        AssertAfter(0.1f, 0.5f);
        Assert.Equal(1f, _vector.X, 1e-3f);
        AssertAfter(0.05f, 0.75f);
        Assert.Equal(1.5f, _vector.X, 1e-3f);
        AssertAfter(0.1f, 1f);
        AssertAfter(0.1f, 2f);
        Assert.True(sequence.IsPlaying);
        AssertAfter(0.05f, 3f);
        Assert.False(sequence.IsPlaying);
        Assert.Equal(1, completed);
    }

    [Theory]
    [InlineData(2, 2f, false)]
    [InlineData(-1, 10f, true)]
    public void Loops_without_losing_time_between_loops(int loops, float expected, bool isPlaying)
    {
        var sequence = new TweenSequence { Loops = loops }
            .Append(Tween.By(() => _value, v => _value = v, 1f, 0.07f, Ease.Linear))
            .Wait(0.03f)
            .Play();

        AssertAfter(1f, expected);
        Assert.Equal(isPlaying, sequence.IsPlaying);
    }

    [Fact]
    public void Follows_game_time_or_real_time()
    {
        Game.Clock.TimeScale = 0f;
        new TweenSequence().Append(To(1f, 0.1f)).Play();
        AssertAfter(0.2f, 0f);

        new TweenSequence { IsRealTime = true }.Append(To(2f, 0.1f)).Play();
        AssertAfter(0.1f, 2f);
    }

    [Fact]
    public void Killing_leaves_the_value_and_rewinding_puts_it_back()
    {
        var sequence = new TweenSequence().Append(To(1f, 0.1f)).Append(To(5f, 0.1f));
        sequence.Completed += () => Assert.Fail("It was killed.");

        sequence.Play();
        AssertAfter(0.15f, 3f);
        sequence.Kill();
        AssertAfter(0.2f, 3f);

        sequence.Play();
        AssertAfter(0.15f, 3f);
        sequence.Rewind();
        Assert.Equal(3f, _value, 1e-3f);
        AssertAfter(0.2f, 3f);
    }

    [Fact]
    public void Easing_may_shape_a_whole_loop_and_overshoot_its_steps()
    {
        var swing = Curve.Linear((0f, 0f), (0.5f, 1f), (1f, 0f));
        new TweenSequence { Easing = swing }.Append(To(1f, 0.2f)).Append(To(3f, 0.2f)).Play();

        AssertAfter(0.2f, 3f);
        AssertAfter(0.1f, 1f);
        AssertAfter(0.05f, 0.5f);
    }

    [Fact]
    public void Ends_with_its_owner_or_its_own_error()
    {
        using var log = new LogLines();
        var owner = Game.Scenes.Add(new SceneObject("owner"));
        new TweenSequence { Owner = owner }.Append(To(1f, 0.1f)).Play();
        owner.Destroy();
        AssertAfter(0.1f, 0f);

        var broken = new TweenSequence { Loops = -1 }.Call(() => throw new InvalidOperationException("broken")).Play();
        AssertAfter(0.2f, 0f);
        Assert.False(broken.IsPlaying);
        Assert.Contains("broken", Assert.Single(log));
    }

    [Fact]
    public void Is_over_when_a_wait_for_its_length_ends()
    {
        var seen = 0f;
        IEnumerator Watch()
        {
            yield return null;
            new TweenSequence().Append(To(1f, 0.3f)).Play();
            yield return Wait.Seconds(0.3);
            seen = _value;
        }

        Game.Coroutines.Start(Watch());
        Frames(5, 0.1f);
        Assert.Equal(1f, seen);
    }

    [Fact]
    public void A_punch_swings_out_and_ends_where_it_began()
    {
        var most = 0f;
        new TweenSequence().Append(Tween.Punch(() => _vector, v => _vector = v, Vector3.One, 0.25f)).Play();
        for (var i = 0; i < 26; i++)
        {
            Frames(1, 0.01f);
            most = Math.Max(most, _vector.X);
        }

        Assert.InRange(most, 1.5f, 2f);
        Assert.Equal(Vector3.One, _vector);
    }

    [Fact]
    public void Every_named_ease_leads_from_start_to_end_without_jumps()
    {
        foreach (var ease in Enum.GetValues<Ease>())
        {
            Easing easing = ease;
            Assert.Equal(0f, easing.Evaluate(0f), 1e-3f);
            Assert.Equal(1f, easing.Evaluate(1f), 1e-3f);
            for (var i = 0; i < 1000; i++)
            {
                Assert.True(
                    Math.Abs(easing.Evaluate((i + 1) / 1000f) - easing.Evaluate(i / 1000f)) < 0.03f, $"{ease} jumps at {i / 1000f}");
            }
        }
    }

    private Tween To(float end, float duration) => Tween.To(() => _value, v => _value = v, end, duration, Ease.Linear);

    private void AssertAfter(float seconds, float expected)
    {
        const float Frame = 0.05f;
        Frames((int)MathF.Round(seconds / Frame), Frame);
        Assert.Equal(expected, _value, 1e-3f);
    }
}
