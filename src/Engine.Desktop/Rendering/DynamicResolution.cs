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
    private int _frames;

    /// <summary>The fraction of the width and height to render at.</summary>
    public float Scale { get; private set; } = 1f;

    public void RecordFrame(float seconds)
    {
        _seconds += seconds;
        _frames++;
        if (_seconds < Interval)
        {
            return;
        }

        var mean = _seconds / _frames;
        _seconds = 0f;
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
