using Skyline.Engine.Running;
using Skyline.Engine.Time;

namespace Skyline.Engine.Tests;

/// <summary>A test on a running game whose time is driven by hand.</summary>
public abstract class GameTest : IDisposable
{
    protected const float FrameTime = 1f / 60f;

    protected Runtime Game { get; } = new(new ManualTimeSource());

    /// <summary>What happened, in order.</summary>
    protected List<string> Story { get; } = [];

    public void Dispose()
    {
        Game.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Frames(int count, float seconds = FrameTime)
    {
        for (var i = 0; i < count; i++)
        {
            Game.Frame(seconds);
        }
    }

    /// <summary>Takes the story so far and begins a new one.</summary>
    protected string Told()
    {
        var told = string.Join(' ', Story);
        Story.Clear();
        return told;
    }
}
