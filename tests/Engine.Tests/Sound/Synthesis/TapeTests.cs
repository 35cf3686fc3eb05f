using Skyline.Engine.Sound;
using Skyline.Engine.Sound.Synthesis;

namespace Skyline.Engine.Tests.Sound.Synthesis;

public class TapeTests
{
    public static TheoryData<string, Tape> Tones => new()
    {
        { "sine", Tape.Tone(0.5f, 220f) },
        { "triangle", Tape.Tone(0.5f, 220f, WaveShape.Triangle) },
        { "square", Tape.Tone(0.5f, 220f, WaveShape.Square) },
        { "saw", Tape.Tone(0.5f, 220f, WaveShape.Saw) },
        { "bell", Tape.Bell(0.5f, 220f, 2f, 0.5f) },
        { "dull string", Tape.String(0.5f, 220f, 0.1f, 1) },
        { "bright string", Tape.String(0.5f, 220f, 0.9f, 1) },
    };

    [Theory]
    [MemberData(nameof(Tones))]
    public void Sounds_at_the_pitch_it_was_asked_for(string name, Tape tape)
    {
        Assert.True(MathF.Abs(PitchOf(tape) - 220f) < 1.5f, $"{name} sounds at {PitchOf(tape)}");
        Assert.InRange(LoudnessOf(tape), 0.001f, 1f);
    }

    [Fact]
    public void The_same_expression_gives_the_same_sound_and_another_seed_another()
    {
        static float[] Make(int seed) => Tape.Noise(0.1f, seed).LowPass(900f).In(new Room(0.2f)).Finished().Samples.ToArray();

        Assert.Equal(Make(1), Make(1));
        Assert.NotEqual(Make(1), Make(2));
    }

    [Fact]
    public void Filters_keep_their_side_of_the_spectrum()
    {
        var (low, high) = (Tape.Tone(0.3f, 100f), Tape.Tone(0.3f, 6000f));

        Assert.True(LoudnessOf(low.LowPass(800f)) > 0.95f * LoudnessOf(low));
        Assert.True(LoudnessOf(high.LowPass(800f)) < 0.05f * LoudnessOf(high));
        Assert.True(LoudnessOf(high.HighPass(800f)) > 0.95f * LoudnessOf(high));
        Assert.True(LoudnessOf(low.HighPass(800f)) < 0.05f * LoudnessOf(low));
        Assert.Equal(LoudnessOf(high), LoudnessOf(high.BandPass(6000f, 4f)), 0.05f);
    }

    [Fact]
    public void A_finished_tape_has_its_peak_no_dead_end_and_no_click()
    {
        var tape = (Tape.Tone(0.2f, 300f) * 7f + Tape.Silence(0.5f)).Finished(0.6f);

        Assert.Equal(0.6f, tape.Samples.ToArray().Max(MathF.Abs), 1e-3f);
        Assert.Equal(0.2f, tape.Seconds, 1e-3f);
        Assert.Equal(0f, tape.Samples[^1], 1e-2f);
        Assert.Empty(Tape.Silence(0.1f).Finished().Samples.ToArray());
    }

    [Fact]
    public void What_runs_over_the_end_of_a_mix_goes_on_at_its_start()
    {
        var mix = new Mix(1f);
        mix.Add(new Tape([1f, 1f, 1f]), at: 1f - 1f / SoundClip.Rate, pan: -1f);

        var samples = mix.Finished(0.5f);

        Assert.Equal([0.5f, 0f, 0.5f, 0f, 0f, 0f], samples[..6].Select(sample => MathF.Round(sample, 4)));
        Assert.Equal(0.5f, samples[^2]);
    }

    [Fact]
    public void Reads_written_music()
    {
        var notes = Phrase.Read("A4 -/0.5 C#5+Bb3/2 A3");

        Assert.Equal([440f, 554.37f, 233.08f, 220f], notes.Select(note => MathF.Round(note.Pitch, 2)));
        Assert.Equal([(0f, 1f), (1.5f, 2f), (1.5f, 2f), (3.5f, 1f)], notes.Select(note => (note.Start, note.Length)));
        Assert.Contains("H4", Assert.Throws<FormatException>(() => Phrase.Read("A4 H4")).Message);
    }

    private static float LoudnessOf(Tape tape) => MathF.Sqrt(tape.Samples.ToArray().Sum(sample => sample * sample) / tape.Samples.Length);

    /// <summary>Estimates the pitch by autocorrelation.</summary>
    private static float PitchOf(Tape tape)
    {
        var samples = tape.Samples.ToArray();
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
        return SoundClip.Rate / (best + (before - after) / (2f * (before - 2f * at + after)));
    }
}
