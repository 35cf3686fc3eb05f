namespace Skyline.Engine.Sound.Synthesis;

/// <summary>Band-limited oscillator.</summary>
internal struct Oscillator(WaveShape shape)
{
    private float _phase;

    /// <summary>The next sample; pitch in Hz.</summary>
    public float Next(float pitch)
    {
        var step = pitch / SoundClip.Rate;
        var sample = shape switch
        {
            WaveShape.Sine => MathF.Sin(_phase * MathF.Tau),
            WaveShape.Triangle => 1f - 4f * MathF.Abs(_phase - 0.5f),
            WaveShape.Square => (_phase < 0.5f ? 1f : -1f) + Corner(_phase, step) - Corner((_phase + 0.5f) % 1f, step),
            _ => 2f * _phase - 1f - Corner(_phase, step),
        };
        _phase += step;
        _phase -= MathF.Floor(_phase);
        return sample;
    }

    /// <summary>PolyBLEP correction for a step at phase 0, against aliasing.</summary>
    private static float Corner(float phase, float step)
    {
        if (phase < step)
        {
            var t = phase / step;
            return t + t - t * t - 1f;
        }

        if (phase > 1f - step)
        {
            var t = (phase - 1f) / step;
            return t * t + t + t + 1f;
        }

        return 0f;
    }
}
