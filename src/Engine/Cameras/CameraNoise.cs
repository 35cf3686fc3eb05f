using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Cameras;

/// <summary>Continuous camera shake.</summary>
public sealed class CameraNoise
{
    private const float DegreesPerAmplitude = 0.8f;
    private const float MetresPerAmplitude = 0.03f;

    private double _phase;

    public float Amplitude { get; set; }

    /// <summary>Roughly in hertz.</summary>
    public float Frequency { get; set; } = 1f;

    public void Rewind() => _phase = 0d;

    internal CameraPose Shake(in CameraPose shot, float seconds)
    {
        if (Amplitude == 0f)
        {
            return shot;
        }

        _phase += seconds * Frequency * Math.Tau;
        var angles = new Vector3(Wave(0), Wave(1), Wave(2) * 0.5f) * (Amplitude * DegreesPerAmplitude);
        var shift = new Vector3(Wave(3), Wave(4), 0f) * (Amplitude * MetresPerAmplitude);
        return shot with
        {
            Position = shot.Position + Vector3.Transform(shift, shot.Rotation),
            Rotation = shot.Rotation * Maths.Euler(angles),
        };
    }

    /// <summary>Three sines with unrelated frequencies never repeat.</summary>
    private float Wave(int channel)
    {
        var start = channel * 17.3;
        return (float)(Math.Sin(_phase + start) * 0.5
            + Math.Sin(_phase * 2.31 + start * 1.7) * 0.3
            + Math.Sin(_phase * 5.17 + start * 2.9) * 0.2);
    }
}
