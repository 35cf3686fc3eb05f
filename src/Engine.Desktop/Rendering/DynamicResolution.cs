namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// Keeps the game moving on a slow machine: draws the world in fewer pixels while frames take too long, and in more when there is time
/// again. The windows over it stay sharp.
/// </summary>
internal sealed class DynamicResolution
{
    private const float Slow = 1f / 31f;
    private const float Quick = 1f / 46f;
    private const float Least = 0.6f;
    private const float Change = 0.1f;

    /// <summary>Seconds between two looks at the pace; one long frame alone changes nothing.</summary>
    private const float Interval = 1.5f;

    private float _seconds;
    private int _frames;

    /// <summary>The share of the width and height to draw in.</summary>
    public float Scale { get; private set; } = 1f;

    public void Count(float seconds)
    {
        _seconds += seconds;
        _frames++;
        if (_seconds < Interval)
        {
            return;
        }

        var mean = _seconds / _frames;
        (_seconds, _frames) = (0f, 0);
        if (mean > Slow)
        {
            Scale = MathF.Max(Scale - Change, Least);
        }
        else if (mean < Quick)
        {
            Scale = MathF.Min(Scale + Change, 1f);
        }
    }
}
