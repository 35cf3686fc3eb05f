namespace Skyline.Engine.Audio;

/// <summary>Peak limiter that keeps the master mix from clipping.</summary>
public sealed class Limiter
{
    public const float Ceiling = 0.95f;

    /// <summary>Peak decay per sample: a few tenths of a second, slow enough not to distort low tones.</summary>
    private const float Release = 0.9999f;

    private float _peak = Ceiling;

    /// <summary>Processes interleaved stereo samples; both channels get the same gain to keep the stereo image.</summary>
    public void Apply(Span<float> samples)
    {
        for (var i = 0; i + 1 < samples.Length; i += 2)
        {
            var loudest = MathF.Max(MathF.Abs(samples[i]), MathF.Abs(samples[i + 1]));
            _peak = MathF.Max(MathF.Max(_peak * Release, Ceiling), loudest);
            var gain = Ceiling / _peak;
            samples[i] *= gain;
            samples[i + 1] *= gain;
        }
    }
}
