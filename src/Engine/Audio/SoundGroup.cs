namespace Skyline.Engine.Audio;

/// <summary>A mixer group: sources that share one gain.</summary>
public sealed class SoundGroup(string name)
{
    /// <summary>At this gain and below nothing is heard.</summary>
    public const float Silence = -80f;

    private float _gain;

    public string Name { get; } = name;

    /// <summary>In decibels; 0 leaves the sources as they are.</summary>
    public float Gain
    {
        get => _gain;
        set
        {
            _gain = value;
            Factor = value <= Silence ? 0f : MathF.Pow(10f, value / 20f);
        }
    }

    internal float Factor { get; private set; } = 1f;
}
