namespace Skyline.Engine.Audio.Synthesis;

/// <summary>Schroeder reverb: decay time in seconds, high-frequency damping (0..1) and wet level.</summary>
public sealed record Reverb(float Seconds, float Damping = 0.4f, float Wet = 0.2f)
{
    // In samples, chosen so that the echoes rarely coincide.
    private static readonly int[] CombDelays = [1116, 1188, 1277, 1356, 1422, 1491, 1557, 1617];
    private static readonly int[] AllPassDelays = [556, 441, 341, 225];

    /// <summary>Returns the signal with its reverb tail; a different offset per channel widens the stereo image.</summary>
    public float[] Apply(ReadOnlySpan<float> dry, int offset = 0)
    {
        var result = new float[dry.Length + (int)(Seconds * SoundClip.SampleRate)];
        foreach (var delay in CombDelays)
        {
            AddComb(dry, result, delay + offset);
        }

        foreach (var scatter in AllPassDelays)
        {
            ApplyAllPass(result, scatter + offset);
        }

        for (var i = 0; i < result.Length; i++)
        {
            result[i] *= Wet / CombDelays.Length * 2f;
            result[i] += i < dry.Length ? dry[i] : 0f;
        }

        return result;
    }

    private void AddComb(ReadOnlySpan<float> dry, float[] result, int delay)
    {
        var line = new float[delay];
        var loss = MathF.Pow(0.001f, delay / (Seconds * SoundClip.SampleRate));
        var dull = 0f;
        for (int i = 0, index = 0; i < result.Length; i++, index = index + 1 < delay ? index + 1 : 0)
        {
            ref var echo = ref line[index];
            result[i] += echo;
            dull = echo + (dull - echo) * Damping;
            echo = dull * loss + (i < dry.Length ? dry[i] : 0f);
        }
    }

    private static void ApplyAllPass(float[] sound, int delay)
    {
        var line = new float[delay];
        for (int i = 0, index = 0; i < sound.Length; i++, index = index + 1 < delay ? index + 1 : 0)
        {
            ref var echo = ref line[index];
            var (sample, late) = (sound[i], echo);
            echo = sample + late * 0.5f;
            sound[i] = late - sample * 0.5f;
        }
    }
}
