namespace Skyline.Engine.Audio.Synthesis;

/// <summary>Mixes mono buffers into one stereo clip.</summary>
public sealed class StereoMix(float seconds)
{
    private readonly float[] _left = new float[(int)MathF.Round(seconds * SoundClip.SampleRate)];
    private readonly float[] _right = new float[(int)MathF.Round(seconds * SoundClip.SampleRate)];

    /// <summary>Adds a buffer; overflow wraps to the start, so that the mix can loop.</summary>
    public void Add(AudioBuffer buffer, float at = 0f, float volume = 1f, float pan = 0f)
    {
        var angle = (pan + 1f) * MathF.PI / 4f;
        var start = (int)MathF.Round(at * SoundClip.SampleRate);
        Wrap(buffer.Samples, _left, start, volume * MathF.Cos(angle));
        Wrap(buffer.Samples, _right, start, volume * MathF.Sin(angle));
    }

    /// <summary>Adds another mix with reverb.</summary>
    public void Add(StereoMix other, Reverb room, float at = 0f)
    {
        var start = (int)MathF.Round(at * SoundClip.SampleRate);
        Wrap(room.Apply(other._left), _left, start, 1f);
        Wrap(room.Apply(other._right, offset: 23), _right, start, 1f);
    }

    public void Clear()
    {
        Array.Clear(_left);
        Array.Clear(_right);
    }

    /// <summary>Interleaved samples from a time on.</summary>
    public float[] ToSamples(float volume, float start = 0f)
    {
        var first = (int)MathF.Round(start * SoundClip.SampleRate);
        var samples = new float[(_left.Length - first) * 2];
        for (var i = 0; i < samples.Length; i += 2)
        {
            samples[i] = _left[first + i / 2] * volume;
            samples[i + 1] = _right[first + i / 2] * volume;
        }

        return samples;
    }

    private static void Wrap(ReadOnlySpan<float> from, float[] to, int start, float volume)
    {
        for (int i = 0, index = start % to.Length; i < from.Length; i++, index = index + 1 < to.Length ? index + 1 : 0)
        {
            to[index] += from[i] * volume;
        }
    }
}
