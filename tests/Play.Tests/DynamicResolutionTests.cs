using Skyline.Engine.Desktop.Rendering;

namespace Skyline.Play.Tests;

public sealed class DynamicResolutionTests
{
    private readonly DynamicResolution _resolution = new();

    [Theory]
    [InlineData(10, 0, 1f)]
    [InlineData(60, 0, 0.6f)]
    [InlineData(37, 0, 0.9f)]
    [InlineData(10, 30, 1f)]
    [InlineData(28, 30, 1f)]
    [InlineData(60, 30, 0.6f)]
    [InlineData(10, 24, 1f)]
    public void Only_frames_that_fewer_pixels_shorten_lower_the_resolution(float milliseconds, float refreshRate, float expected)
    {
        Play(milliseconds, refreshRate, 20f);
        for (var second = 0; second < 20; second++)
        {
            Play(milliseconds, refreshRate, 1f);
            Assert.Equal(expected, _resolution.Scale, 0.01f);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    [InlineData(40)]
    public void The_full_resolution_returns_after_a_slow_scene(float refreshRate)
    {
        Play(60f, refreshRate, 1.4f);
        Assert.Equal(1f, _resolution.Scale);
        Play(60f, refreshRate, 8f);
        Assert.Equal(0.6f, _resolution.Scale, 0.01f);
        Play(10f, refreshRate, 8f);
        Assert.Equal(1f, _resolution.Scale, 0.01f);
    }

    /// <summary>A fifth of the work doesn't depend on the resolution. A frame is shown at the display's next refresh.</summary>
    private void Play(float milliseconds, float refreshRate, float seconds)
    {
        for (var time = 0f; time < seconds;)
        {
            var work = milliseconds / 1000f * (0.2f + 0.8f * _resolution.Scale * _resolution.Scale);
            var length = refreshRate > 0f ? MathF.Ceiling(work * refreshRate) / refreshRate : work;
            _resolution.RecordFrame(length, work);
            time += length;
        }
    }
}
