namespace Skyline.Engine.Core.Time;

/// <summary>The source of time: the system clock in the game, a manual one in tests.</summary>
public interface ITimeSource
{
    /// <summary>Time since the source was made; never runs backwards.</summary>
    TimeSpan Elapsed { get; }

    DateTime UtcNow { get; }

    DateTime LocalNow { get; }

    /// <summary>Called at the start of each frame; a manual source advances by it.</summary>
    void BeginFrame(float seconds);
}
