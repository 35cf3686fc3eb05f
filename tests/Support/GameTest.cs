using Skyline.Engine.Core;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Core.Time;
using Skyline.Engine.Scenes;

namespace Skyline.TestSupport;

/// <summary>A test on a running game whose time is driven by hand.</summary>
public abstract class GameTest : IDisposable
{
    protected const float FrameTime = 1f / 60f;

    protected GameTest() => Log.Written += Hear;

    protected Runtime Game { get; } = new(new ManualTimeSource());

    /// <summary>What happened, in order.</summary>
    protected List<string> Story { get; } = [];

    /// <summary>What the log said while the test ran.</summary>
    protected List<string> Logged { get; } = [];

    public virtual void Dispose()
    {
        Game.Dispose();
        Log.Written -= Hear;
        GC.SuppressFinalize(this);
    }

    /// <summary>An object in the scene with one component.</summary>
    protected T Place<T>(string name = "Thing") where T : Component, new() => Game.Scenes.Add(new SceneObject(name)).Add<T>();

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

    private void Hear(LogLevel level, string line) => Logged.Add(line);
}
