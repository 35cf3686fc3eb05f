namespace Skyline.Engine.Sound;

/// <summary>Turns the mix down while many loud sounds together would be more than a loudspeaker can give.</summary>
public sealed class Limiter
{
    public const float Ceiling = 0.95f;

    /// <summary>What is left of a peak after one sample: it fades within some tenths of a second, too slowly to bend a low tone.</summary>
    private const float Fade = 0.9999f;

    private float _peak = Ceiling;

    /// <summary>Takes the next stretch of the mix, left and right in turn; both are turned down alike, so no sound moves.</summary>
    public void Apply(Span<float> samples)
    {
        for (var i = 0; i + 1 < samples.Length; i += 2)
        {
            var loudest = MathF.Max(MathF.Abs(samples[i]), MathF.Abs(samples[i + 1]));
            _peak = MathF.Max(MathF.Max(_peak * Fade, Ceiling), loudest);
            var gain = Ceiling / _peak;
            samples[i] *= gain;
            samples[i + 1] *= gain;
        }
    }
}
