namespace Skyline.Engine.Time;

/// <summary>The one place that time comes from: the computer's clock in a window, a hand-driven one in tests.</summary>
public interface ITimeSource
{
    /// <summary>Time since the source was made; never runs backwards.</summary>
    TimeSpan Elapsed { get; }

    DateTime UtcNow { get; }

    DateTime LocalNow { get; }

    /// <summary>A frame of so many seconds begins; a clock that nothing else drives moves on by it.</summary>
    void BeginFrame(float seconds);
}
