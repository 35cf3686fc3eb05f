/*
 * Plays clips on a UiAnimator with frames of 0.1 seconds and logs its events and completions. The
 * first part runs a clip once to its end, the second rewinds it and then loops another. The game
 * clock is stopped throughout, so progress comes from unscaled time.
 */
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Ui.Clips;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Engine.Tests.Ui;

public class UiAnimatorTests
{
    [Fact]
    public void A_clip_shows_its_first_frame_at_once_and_raises_every_event_passed()
    {
        using var stage = new UiFixture();
        var player = new UiAnimator().With(
            new UiClip("Show", 0.25f).Opacity(Curve.Linear((0f, 0f), (0.25f, 1f)))
                .Event(0.25f, "end").Event(0f, "begin").Event(0.05f, "early"),
            new UiClip("Idle", 0.3f) { Loops = true }.Event(0.05f, "beat"));
        var group = new ElementGroup();
        stage.Put("Popup", 0f, 0f, 100f, 100f, null, player, group);
        var log = new List<string>();
        player.EventRaised += log.Add;
        player.Completed += clip => log.Add($"{clip.Name} over");
        stage.Runtime.Clock.TimeScale = 0f;
        player.Play();
        Assert.Equal(0f, group.Opacity);
        stage.Frame(0.1f);
        Assert.Equal(0.4f, group.Opacity, 0.001f);
        stage.Frame(0.1f);
        stage.Frame(0.1f);
        // Events come in order of time, not of declaration, and one at the clip's very end still
        // precedes Completed.
        Assert.Equal(["begin", "early", "end", "Show over"], log);
        Assert.Equal((1f, false), (group.Opacity, player.IsPlaying));

        player.Rewind();
        player.Sample();
        Assert.Equal(0f, group.Opacity);
        log.Clear();
        player.Play("Idle");
        for (var i = 0; i < 6; i++)
        {
            stage.Frame(0.1f);
        }

        // Six frames make 0.6 seconds, two rounds of 0.3, with beats at 0.05 and 0.35.
        Assert.Equal(["beat", "beat"], log);
        player.IsUnscaled = false;
        var time = player.Time;
        stage.Frame(0.1f);
        Assert.Equal(time, player.Time);
    }
}
