/*
 * Drives a whole runtime by hand through one second and checks object callbacks, frame and step
 * counts, and a nested sequence along the way.
 */
using System.Collections;
using Skyline.Engine.Running;
using Skyline.Engine.Scenes;
using Skyline.Engine.Sequences;
using Skyline.Engine.Time;
namespace Skyline.Engine.Tests.Running;

public class RuntimeTests
{
    /// <summary>
    /// Each lifecycle callback adds one letter to the log, with "x" for destroyed because "d" is
    /// disabled.
    /// </summary>
    private sealed class Counter : Component { public int Frames, Steps; public string Log = ""; protected override void OnFrame() => Frames++; protected override void OnStep() => Steps++; protected override void OnStarted() => Log += "s"; protected override void OnCreated() => Log += "c"; protected override void OnEnabled() => Log += "e"; protected override void OnDisabled() => Log += "d"; protected override void OnDestroyed() => Log += "x"; }
    [Fact]
    public async Task Runs()
    {
        using var r = new Runtime(new ManualTimeSource());
        var o = new SceneObject("a"); var c = o.Add<Counter>();
        r.Scenes.Place(o);
        // Placing creates and enables at once; "s" for started only follows with the first frame.
        Assert.Equal("ce", c.Log);
        var s = "";
        IEnumerator Inner() { s += "i"; yield break; }
        IEnumerator Seq() { s += "1"; yield return null; s += "2"; yield return Inner(); s += "3"; yield return Wait.Seconds(0.5); s += "4"; }
        r.Sequences.Start(Seq());
        // Start runs the sequence up to its first yield without waiting for a frame.
        Assert.Equal("1", s);
        // One second in total, enough for the sequence's half-second wait, with one step in each
        // frame.
        for (int i = 0; i < 60; i++) r.Frame(1 / 60f);
        Assert.Equal("12i34", s);
        Assert.Equal(60, c.Frames); Assert.Equal(60, c.Steps);
        // Gone for callers at once, but disabled and destroyed are only told in the next frame.
        o.Destroy(); Assert.False(c.Exists()); r.Frame(1 / 60f);
        Assert.Equal("cesdx", c.Log);
        await Task.CompletedTask;
    }
}
