using System.Globalization;
using System.Text;
using Skyline.Engine.Time;

namespace Skyline.Engine.Desktop.Drawing;

/// <summary>Measures how long each pass of drawing takes. It waits for the graphics card after each, so frames take longer while it is on.</summary>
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
            text.AppendLine(CultureInfo.InvariantCulture, $"{name,-14} {seconds / _frames * 1000,7:F2} ms {triangles / _frames,8} triangles");
        }

        return text.Append(CultureInfo.InvariantCulture, $"{"together",-14} {_passes.Sum(p => p.Seconds) / _frames * 1000,7:F2} ms over {_frames} frames").ToString();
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
