namespace Skyline.Engine.Audio.Synthesis;

/// <summary>Immutable mono samples. Each operation returns a new buffer, so a sound is one deterministic expression.</summary>
public sealed class AudioBuffer
{
    // The cutoff is updated in steps too short to hear.
    private const int SamplesPerTuning = 16;

    private readonly float[] _samples;

    public AudioBuffer(float[] samples) => _samples = samples;

    private delegate float FilterOutput(in StateVariableFilter filter);

    public ReadOnlySpan<float> Samples => _samples;

    public float Duration => (float)_samples.Length / SoundClip.SampleRate;

    /// <summary>Mixes two buffers.</summary>
    public static AudioBuffer operator +(AudioBuffer a, AudioBuffer b)
    {
        var (longer, shorter) = a._samples.Length >= b._samples.Length ? (a, b) : (b, a);
        var samples = (float[])longer._samples.Clone();
        for (var i = 0; i < shorter._samples.Length; i++)
        {
            samples[i] += shorter._samples[i];
        }

        return new AudioBuffer(samples);
    }

    public static AudioBuffer operator *(AudioBuffer buffer, float volume) => buffer.Map((sample, _) => sample * volume);

    public static AudioBuffer Silence(float seconds) => new(new float[CountOf(seconds)]);

    /// <summary>An oscillator tone; pitch in Hz.</summary>
    public static AudioBuffer Tone(float seconds, Envelope pitch, Waveform shape = Waveform.Sine)
    {
        var oscillator = new Oscillator(shape);
        return Silence(seconds).Map((_, t) => oscillator.Next(pitch.Evaluate(t)));
    }

    /// <summary>Two-operator FM synthesis, for bells, glass, metal and electric pianos.</summary>
    public static AudioBuffer FmTone(float seconds, Envelope pitch, float ratio, Envelope bend)
    {
        var (tone, bender) = (0f, new Oscillator(Waveform.Sine));
        return Silence(seconds).Map((_, t) =>
        {
            var now = pitch.Evaluate(t);
            tone = (tone + now / SoundClip.SampleRate) % 1f;
            return MathF.Sin(tone * MathF.Tau + bender.Next(now * ratio) * bend.Evaluate(t));
        });
    }

    /// <summary>White noise.</summary>
    public static AudioBuffer Noise(float seconds, int seed)
    {
        var state = (uint)seed * 2654435761u | 1u;
        return Silence(seconds).Map((_, _) =>
        {
            state ^= state << 13;
            state ^= state >> 17;
            state ^= state << 5;
            return state / (float)uint.MaxValue * 2f - 1f;
        });
    }

    /// <summary>Karplus-Strong plucked string; brightness is 0..1.</summary>
    public static AudioBuffer Pluck(float seconds, float pitch, float brightness, int seed)
    {
        // Each pass through the delay line loses some treble.
        var wear = 0.5f - 0.45f * brightness;
        var delay = SoundClip.SampleRate / pitch - wear;
        var (whole, part) = ((int)delay, delay % 1f);
        var line = new float[whole + 2];
        Noise((float)whole / SoundClip.SampleRate, seed).LowPass(pitch * (2f + 20f * brightness)).Samples.CopyTo(line);
        var index = whole;
        var last = 0f;
        return Silence(seconds).Map((_, _) =>
        {
            var near = line[(index - whole + line.Length) % line.Length];
            var far = line[(index - whole - 1 + line.Length) % line.Length];
            var now = near + (far - near) * part;
            line[index] = (now + (last - now) * wear) * 0.998f;
            last = now;
            index = (index + 1) % line.Length;
            return now;
        });
    }

    /// <summary>Applies a volume envelope.</summary>
    public AudioBuffer WithEnvelope(Envelope volume) => Map((sample, t) => sample * volume.Evaluate(t));

    public AudioBuffer LowPass(Envelope frequency, float sharpness = 0.7f) =>
        Filtered(frequency, sharpness, static (in StateVariableFilter f) => f.Low);

    public AudioBuffer HighPass(Envelope frequency, float sharpness = 0.7f) =>
        Filtered(frequency, sharpness, static (in StateVariableFilter f) => f.High);

    /// <summary>Band-pass with unity gain at the centre frequency.</summary>
    public AudioBuffer BandPass(Envelope frequency, float sharpness = 1f) =>
        Filtered(frequency, sharpness, static (in StateVariableFilter f) => f.Band) * (1f / Math.Max(sharpness, 0.05f));

    /// <summary>Soft clipping.</summary>
    public AudioBuffer Distort(float amount) => Map((sample, _) => MathF.Tanh(sample * amount) / MathF.Tanh(amount));

    /// <summary>Prepends silence.</summary>
    public AudioBuffer Delay(float seconds) => new([.. new float[CountOf(seconds)], .. _samples]);

    public AudioBuffer WithReverb(Reverb room) => new(room.Apply(_samples));

    /// <summary>Scales to the peak, trims trailing silence and fades out to avoid a click.</summary>
    public AudioBuffer Normalize(float peak = 0.8f)
    {
        var loudest = _samples.Length == 0 ? 0f : _samples.Max(MathF.Abs);
        var last = Array.FindLastIndex(_samples, sample => MathF.Abs(sample) > loudest / 1000f);
        var end = (float)(last + 1) / SoundClip.SampleRate;
        return new AudioBuffer(_samples[..(last + 1)]).Map((sample, t) => sample * peak / loudest * Math.Min((end - t) / 0.005f, 1f));
    }

    private static int CountOf(float seconds) => (int)MathF.Round(seconds * SoundClip.SampleRate);

    private AudioBuffer Map(Func<float, float, float> change)
    {
        var samples = new float[_samples.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            samples[i] = change(_samples[i], (float)i / SoundClip.SampleRate);
        }

        return new AudioBuffer(samples);
    }

    private AudioBuffer Filtered(Envelope frequency, float sharpness, FilterOutput output)
    {
        var filter = default(StateVariableFilter);
        var samples = new float[_samples.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % SamplesPerTuning == 0)
            {
                filter.SetCutoff(frequency.Evaluate((float)i / SoundClip.SampleRate), sharpness);
            }

            filter.Process(_samples[i]);
            samples[i] = output(in filter);
        }

        return new AudioBuffer(samples);
    }
}
