/*
 * Exercises the time scale service alone and through the slow motion component that drives it.
 * Results are read from the game clock, and frames are stepped so that gradual changes can
 * progress.
 */
using Skyline.Configuration;
using Skyline.Engine.Core.Numerics;
using Skyline.Presentation.Cameras;
using Skyline.TestSupport;
using Skyline.Units.Services;

namespace Skyline.Tests.Units.Services;

public sealed class TimeScaleServiceTests : GameTest
{
    private readonly TimeScaleService _service;

    public TimeScaleServiceTests() => _service = new TimeScaleService();

    private float Scale => Game.Clock.TimeScale;

    [Fact]
    public void Each_reset_goes_back_to_what_its_request_replaced()
    {
        _service.SetTimeScale(0.3f);
        _service.SetTimeScale(0f);
        _service.ResetTimeScale();
        Assert.Equal(0.3f, Scale);
        _service.ResetTimeScale();
        // No request is left for this third reset, which must leave the scale at 1.
        _service.ResetTimeScale();
        Assert.Equal(1f, Scale);
    }

    [Fact]
    public void A_change_over_time_is_even_ends_exactly_and_tells_once()
    {
        _service.OnTimeScaleChanged += () => Story.Add("changed");
        _service.SetTimeScale(0.5f, 0.2f);
        Assert.Equal(1f, Scale);
        Frames(2, 0.1f);
        // After 0.2 s of the 0.5 s change, 40% of the way from 1 to 0.2 is done, which gives 0.68.
        Assert.Equal(1f - 0.8f * 0.4f, Scale, 4);
        Frames(5, 0.1f);
        Assert.Equal(0.2f, Scale);
        Assert.Equal("changed", Told());

        _service.ResetTimeScale(0.5f);
        Frames(1, 0.1f);
        // An immediate request ends the running reset: 0.5 s later the scale is still 0.
        _service.SetTimeScale(0f);
        Frames(5, 0.1f);
        Assert.Equal(0f, Scale);
        Assert.Equal("changed", Told());
    }

    [Fact]
    public void Slow_motion_lasts_real_time_and_leaves_a_stopped_game_alone()
    {
        var slowMotion = Place<CamSlowMotionDelay>();
        slowMotion.Construct(_service, Dummy.Of<IConfigProviderService>());

        slowMotion.StartSlowMotionDelay(0.5f);
        // Ignored while the first one runs, or the scale would not be back at 1 after 0.6 s.
        slowMotion.StartSlowMotionDelay(5f);
        Frames(4, 0.1f);
        Assert.Equal(0.2f, Scale);
        Frames(2, 0.1f);
        Assert.Equal(1f, Scale);

        slowMotion.StartSlowMotion(new SlowMotionSettings { Duration = 0.5f, ScaleCurve = Curve.Constant(0f) });
        // The curve yields 0, but slow motion never goes below 0.01 here.
        Assert.Equal(0.01f, Scale);
        _service.SetTimeScale(0f);
        Frames(7, 0.1f);
        Assert.Equal(0f, Scale);
        _service.ResetTimeScale();
        Assert.Equal(1f, Scale);
    }
}
