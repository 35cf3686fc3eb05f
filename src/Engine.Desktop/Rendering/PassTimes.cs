using System.Globalization;
using System.Text;
using Skyline.Engine.Core.Time;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Times each render pass. It waits for the GPU after each, so frames are slower meanwhile.</summary>
internal sealed class PassTimes(Clock clock, bool isOn)
{
    private readonly List<(string Name, double Seconds, long Triangles)> _passes = [];
    private double _last;
    private int _frames;

    public bool IsOn { get; } = isOn;

    public void BeginFrame()
    {
        _last = clock.RealTime;
        _frames++;
    }

    /// <summary>Ends a pass, which began where the one before ended.</summary>
    public void End(string name, long triangles = 0)
    {
        if (IsOn)
        {
            Count(name, triangles);
        }
    }

    public override string ToString()
    {
        var text = new StringBuilder();
        foreach (var (name, seconds, triangles) in _passes)
        {
            text.AppendLine(CultureInfo.InvariantCulture, $"{name,-14} {Mean(seconds),7:F2} ms {triangles / _frames,8} triangles");
        }

        var together = Mean(_passes.Sum(static p => p.Seconds));
        return text.Append(CultureInfo.InvariantCulture, $"{"together",-14} {together,7:F2} ms over {_frames} frames").ToString();

        double Mean(double seconds) => seconds / _frames * 1000d;
    }

    private void Count(string name, long triangles)
    {
        OpenGl.Finish();
        var now = clock.RealTime;
        var index = _passes.FindIndex(p => p.Name == name);
        var before = index < 0 ? (name, 0d, 0L) : _passes[index];
        var sum = (name, before.Item2 + now - _last, before.Item3 + triangles);
        if (index < 0)
        {
            _passes.Add(sum);
        }
        else
        {
            _passes[index] = sum;
        }

        _last = clock.RealTime;
    }
}
