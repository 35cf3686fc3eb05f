namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Lowers the world's render resolution while frames are slow and raises it when there is headroom. The UI stays sharp.</summary>
internal sealed class DynamicResolution
{
    private const float Slow = 1f / 31f;
    private const float Quick = 1f / 46f;
    private const float MinScale = 0.6f;
    private const float Change = 0.1f;

    /// <summary>Seconds between adjustments; a single long frame changes nothing.</summary>
    private const float Interval = 1.5f;

    private float _seconds;
    private float _work;
    private int _frames;

    /// <summary>The fraction of the width and height to render at.</summary>
    public float Scale { get; private set; } = 1f;

    /// <param name="seconds">The frame's length.</param>
    /// <param name="work">The part of it that wasn't spent on waiting for the display or a limiter: fewer pixels can't shorten that.</param>
    public void RecordFrame(float seconds, float work)
    {
        _seconds += seconds;
        _work += work;
        _frames++;
        if (_seconds < Interval)
        {
            return;
        }

        var mean = MathF.Min(_seconds, _work) / _frames;
        _seconds = 0f;
        _work = 0f;
        _frames = 0;
        if (mean > Slow)
        {
            Scale = MathF.Max(Scale - Change, MinScale);
        }
        else if (mean < Quick)
        {
            Scale = MathF.Min(Scale + Change, 1f);
        }
    }
}
