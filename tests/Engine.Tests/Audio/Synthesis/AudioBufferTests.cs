using Skyline.Engine.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Engine.Tests.Audio.Synthesis;

public class AudioBufferTests
{
    public static TheoryData<string, AudioBuffer> Tones => new()
    {
        { "sine", AudioBuffer.Tone(0.5f, 220f) },
        { "triangle", AudioBuffer.Tone(0.5f, 220f, Waveform.Triangle) },
        { "square", AudioBuffer.Tone(0.5f, 220f, Waveform.Square) },
        { "saw", AudioBuffer.Tone(0.5f, 220f, Waveform.Saw) },
        { "bell", AudioBuffer.FmTone(0.5f, 220f, 2f, 0.5f) },
        { "dull string", AudioBuffer.Pluck(0.5f, 220f, 0.1f, 1) },
        { "bright string", AudioBuffer.Pluck(0.5f, 220f, 0.9f, 1) },
    };

    [Theory]
    [MemberData(nameof(Tones))]
    public void Sounds_at_the_pitch_it_was_asked_for(string name, AudioBuffer buffer)
    {
        Assert.True(MathF.Abs(PitchOf(buffer) - 220f) < 1.5f, $"{name} sounds at {PitchOf(buffer)}");
        Assert.InRange(LoudnessOf(buffer), 0.001f, 1f);
    }

    [Fact]
    public void The_same_expression_gives_the_same_sound_and_another_seed_another()
    {
        static float[] Make(int seed) =>
            AudioBuffer.Noise(0.1f, seed).LowPass(900f).WithReverb(new Reverb(0.2f)).Normalize().Samples.ToArray();

        Assert.Equal(Make(1), Make(1));
        Assert.NotEqual(Make(1), Make(2));
    }

    [Fact]
    public void Filters_keep_their_side_of_the_spectrum()
    {
        var (low, high) = (AudioBuffer.Tone(0.3f, 100f), AudioBuffer.Tone(0.3f, 6000f));

        Assert.True(LoudnessOf(low.LowPass(800f)) > 0.95f * LoudnessOf(low));
        Assert.True(LoudnessOf(high.LowPass(800f)) < 0.05f * LoudnessOf(high));
        Assert.True(LoudnessOf(high.HighPass(800f)) > 0.95f * LoudnessOf(high));
        Assert.True(LoudnessOf(low.HighPass(800f)) < 0.05f * LoudnessOf(low));
        Assert.Equal(LoudnessOf(high), LoudnessOf(high.BandPass(6000f, 4f)), 0.05f);
    }

    [Fact]
    public void Normalize_sets_the_peak_trims_silence_and_fades_out()
    {
        var buffer = (AudioBuffer.Tone(0.2f, 300f) * 7f + AudioBuffer.Silence(0.5f)).Normalize(0.6f);

        Assert.Equal(0.6f, buffer.Samples.ToArray().Max(MathF.Abs), 1e-3f);
        Assert.Equal(0.2f, buffer.Duration, 1e-3f);
        Assert.Equal(0f, buffer.Samples[^1], 1e-2f);
        Assert.Empty(AudioBuffer.Silence(0.1f).Normalize().Samples.ToArray());
    }

    [Fact]
    public void A_mix_wraps_overflow_to_its_start()
    {
        var mix = new StereoMix(1f);
        mix.Add(new AudioBuffer([1f, 1f, 1f]), at: 1f - 1f / SoundClip.SampleRate, pan: -1f);

        var samples = mix.ToSamples(0.5f);

        Assert.Equal([0.5f, 0f, 0.5f, 0f, 0f, 0f], samples[..6].Select(sample => MathF.Round(sample, 4)));
        Assert.Equal(0.5f, samples[^2]);
    }

    [Fact]
    public void Parses_note_text()
    {
        var notes = NoteParser.Parse("A4 -/0.5 C#5+Bb3/2 A3");

        Assert.Equal([440f, 554.37f, 233.08f, 220f], notes.Select(note => MathF.Round(note.Pitch, 2)));
        Assert.Equal([(0f, 1f), (1.5f, 2f), (1.5f, 2f), (3.5f, 1f)], notes.Select(note => (note.Start, note.Length)));
        Assert.Contains("H4", Assert.Throws<FormatException>(() => NoteParser.Parse("A4 H4")).Message);
    }

    private static float LoudnessOf(AudioBuffer buffer) =>
        MathF.Sqrt(buffer.Samples.ToArray().Sum(sample => sample * sample) / buffer.Samples.Length);

    /// <summary>Estimates the pitch by autocorrelation.</summary>
    private static float PitchOf(AudioBuffer buffer)
    {
        var samples = buffer.Samples.ToArray();
        float Likeness(int shift)
        {
            var sum = 0f;
            for (var i = 4000; i < 12000; i++)
            {
                sum += samples[i] * samples[i + shift];
            }

            return sum;
        }

        var best = Enumerable.Range(150, 100).MaxBy(Likeness);
        var (before, at, after) = (Likeness(best - 1), Likeness(best), Likeness(best + 1));
        return SoundClip.SampleRate / (best + (before - after) / (2f * (before - 2f * at + after)));
    }
}
