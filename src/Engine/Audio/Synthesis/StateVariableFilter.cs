namespace Skyline.Engine.Audio.Synthesis;

/// <summary>State-variable filter with low, band and high-pass outputs; stable while the cutoff moves.</summary>
internal struct StateVariableFilter
{
    private float _first;
    private float _second;
    private float _frequency;
    private float _damping;

    public float Low { get; private set; }

    public float Band { get; private set; }

    public float High { get; private set; }

    /// <summary>Sharpness is the Q factor: 0.7 is flat, more resonates.</summary>
    public void SetCutoff(float frequency, float sharpness)
    {
        _frequency = MathF.Tan(MathF.PI * Math.Clamp(frequency, 10f, SoundClip.SampleRate * 0.45f) / SoundClip.SampleRate);
        _damping = 1f / Math.Max(sharpness, 0.05f);
    }

    public void Process(float sample)
    {
        High = (sample - (_damping + _frequency) * _first - _second) / (1f + _frequency * (_frequency + _damping));
        Band = _frequency * High + _first;
        Low = _frequency * Band + _second;
        _first = _frequency * High + Band;
        _second = _frequency * Band + Low;
    }
}
