using System.Numerics;
using Skyline.Utilities.Randomness;

namespace Skyline.Presentation.Webs;

/// <summary>The wave along a strand, with random amplitude, phase and direction.</summary>
internal sealed class StrandWave
{
    /// <summary>A lower wave leaves the strand straight.</summary>
    private const float LeastStrength = 0.05f;

    private float _noise;
    private float _amplitude;
    private bool _isVerticalCosine;
    private bool _isHorizontalCosine;

    /// <summary>The share of the wave that is there at the moment.</summary>
    public float FadeFactor { get; set; }

    public void Roll(IMathWebData? data)
    {
        var random = RandomServiceProvider.GetDefault();
        _noise = random.Range(0f, 1f);
        _isVerticalCosine = random.Range(0f, 1f) >= 0.5f;
        _isHorizontalCosine = random.Range(0f, 1f) >= 0.5f;
        if (data is not null)
        {
            _amplitude = random.Range(data.WaveAmplitude.X, data.WaveAmplitude.Y);
        }
    }

    /// <summary>The shift of a point of the strand, by its share of the way and its distance to the strand's end.</summary>
    public Vector3 At(float share, float distance, Vector3 direction, IMathWebData data)
    {
        var strength = _amplitude * FadeFactor;
        if (strength <= LeastStrength)
        {
            return Vector3.Zero;
        }

        var phase = (distance + _noise) / (data.WaveFrequency * data.WaveFrequencyFadeFactor.Evaluate(share)) * MathF.PI;
        var across = new Vector3(direction.Z, 0f, -direction.X);
        var up = Vector3.Cross(direction, across);
        return up * (data.WaveVerticalAmplitudeFadeFactor.Evaluate(share) * strength * Swing(phase, _isVerticalCosine))
            + across * (data.WaveHorizontalAmplitudeFadeFactor.Evaluate(share) * strength * Swing(phase, _isHorizontalCosine));
    }

    private static float Swing(float phase, bool isCosine) => isCosine ? MathF.Cos(phase) : MathF.Sin(phase);
}
