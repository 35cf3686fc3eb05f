namespace Skyline.Engine.Sound.Synthesis;

/// <summary>Runs through a wave shape again and again, its corners rounded so that high notes stay clean.</summary>
internal struct Oscillator(WaveShape shape)
{
    private float _phase;

    /// <summary>The next sample at a pitch in oscillations a second.</summary>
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

    /// <summary>What rounds a jump from -1 to 1 at phase 0 over the two samples around it.</summary>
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
