namespace Skyline.Engine.Sound.Synthesis;

/// <summary>Immutable mono samples. Each operation returns a new buffer, so a sound is one deterministic expression.</summary>
public sealed class Tape
{
    // The cutoff is updated in steps too short to hear.
    private const int SamplesPerTuning = 16;

    private readonly float[] _samples;

    public Tape(float[] samples) => _samples = samples;

    private delegate float FilterOutput(in Filter filter);

    public ReadOnlySpan<float> Samples => _samples;

    public float Seconds => (float)_samples.Length / SoundClip.Rate;

    /// <summary>Mixes two buffers.</summary>
    public static Tape operator +(Tape a, Tape b)
    {
        var (longer, shorter) = a._samples.Length >= b._samples.Length ? (a, b) : (b, a);
        var samples = (float[])longer._samples.Clone();
        for (var i = 0; i < shorter._samples.Length; i++)
        {
            samples[i] += shorter._samples[i];
        }

        return new Tape(samples);
    }

    public static Tape operator *(Tape tape, float volume) => tape.Map((sample, _) => sample * volume);

    public static Tape Silence(float seconds) => new(new float[CountOf(seconds)]);

    /// <summary>An oscillator tone; pitch in Hz.</summary>
    public static Tape Tone(float seconds, Control pitch, WaveShape shape = WaveShape.Sine)
    {
        var oscillator = new Oscillator(shape);
        return Silence(seconds).Map((_, t) => oscillator.Next(pitch.At(t)));
    }

    /// <summary>Two-operator FM synthesis, for bells, glass, metal and electric pianos.</summary>
    public static Tape Bell(float seconds, Control pitch, float ratio, Control bend)
    {
        var (tone, bender) = (0f, new Oscillator(WaveShape.Sine));
        return Silence(seconds).Map((_, t) =>
        {
            var now = pitch.At(t);
            tone = (tone + now / SoundClip.Rate) % 1f;
            return MathF.Sin(tone * MathF.Tau + bender.Next(now * ratio) * bend.At(t));
        });
    }

    /// <summary>White noise.</summary>
    public static Tape Noise(float seconds, int seed)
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
    public static Tape String(float seconds, float pitch, float brightness, int seed)
    {
        // Each pass through the delay line loses some treble.
        var wear = 0.5f - 0.45f * brightness;
        var way = SoundClip.Rate / pitch - wear;
        var (whole, part) = ((int)way, way % 1f);
        var line = new float[whole + 2];
        Noise((float)whole / SoundClip.Rate, seed).LowPass(pitch * (2f + 20f * brightness)).Samples.CopyTo(line);
        var place = whole;
        var last = 0f;
        return Silence(seconds).Map((_, _) =>
        {
            var near = line[(place - whole + line.Length) % line.Length];
            var far = line[(place - whole - 1 + line.Length) % line.Length];
            var now = near + (far - near) * part;
            line[place] = (now + (last - now) * wear) * 0.998f;
            last = now;
            place = (place + 1) % line.Length;
            return now;
        });
    }

    /// <summary>Applies a volume envelope.</summary>
    public Tape Shaped(Control volume) => Map((sample, t) => sample * volume.At(t));

    public Tape LowPass(Control frequency, float sharpness = 0.7f) => Filtered(frequency, sharpness, static (in Filter f) => f.Low);

    public Tape HighPass(Control frequency, float sharpness = 0.7f) => Filtered(frequency, sharpness, static (in Filter f) => f.High);

    /// <summary>Band-pass with unity gain at the centre frequency.</summary>
    public Tape BandPass(Control frequency, float sharpness = 1f) =>
        Filtered(frequency, sharpness, static (in Filter f) => f.Band) * (1f / Math.Max(sharpness, 0.05f));

    /// <summary>Soft clipping.</summary>
    public Tape Driven(float amount) => Map((sample, _) => MathF.Tanh(sample * amount) / MathF.Tanh(amount));

    /// <summary>Prepends silence.</summary>
    public Tape After(float seconds) => new([.. new float[CountOf(seconds)], .. _samples]);

    public Tape In(Room room) => new(room.Fill(_samples));

    /// <summary>Scales to the peak, trims trailing silence and fades out to avoid a click.</summary>
    public Tape Finished(float peak = 0.8f)
    {
        var loudest = _samples.Length == 0 ? 0f : _samples.Max(MathF.Abs);
        var last = Array.FindLastIndex(_samples, sample => MathF.Abs(sample) > loudest / 1000f);
        var end = (float)(last + 1) / SoundClip.Rate;
        return new Tape(_samples[..(last + 1)]).Map((sample, t) => sample * peak / loudest * Math.Min((end - t) / 0.005f, 1f));
    }

    private static int CountOf(float seconds) => (int)MathF.Round(seconds * SoundClip.Rate);

    private Tape Map(Func<float, float, float> change)
    {
        var samples = new float[_samples.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            samples[i] = change(_samples[i], (float)i / SoundClip.Rate);
        }

        return new Tape(samples);
    }

    private Tape Filtered(Control frequency, float sharpness, FilterOutput output)
    {
        var filter = default(Filter);
        var samples = new float[_samples.Length];
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % SamplesPerTuning == 0)
            {
                filter.Tune(frequency.At((float)i / SoundClip.Rate), sharpness);
            }

            filter.Take(_samples[i]);
            samples[i] = output(in filter);
        }

        return new Tape(samples);
    }
}
