namespace Skyline.Engine.Audio.Synthesis;

/// <summary>Band-limited oscillator.</summary>
internal struct Oscillator(Waveform shape)
{
    private float _phase;

    /// <summary>The next sample; pitch in Hz.</summary>
    public float Next(float pitch)
    {
        var step = pitch / SoundClip.SampleRate;
        var sample = shape switch
        {
            Waveform.Sine => MathF.Sin(_phase * MathF.Tau),
            Waveform.Triangle => 1f - 4f * MathF.Abs(_phase - 0.5f),
            Waveform.Square => (_phase < 0.5f ? 1f : -1f) + PolyBlep(_phase, step) - PolyBlep((_phase + 0.5f) % 1f, step),
            _ => 2f * _phase - 1f - PolyBlep(_phase, step),
        };
        _phase += step;
        _phase -= MathF.Floor(_phase);
        return sample;
    }

    /// <summary>PolyBLEP correction for a step at phase 0, against aliasing.</summary>
    private static float PolyBlep(float phase, float step)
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
