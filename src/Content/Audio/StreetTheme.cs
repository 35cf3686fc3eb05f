using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Audio;

/// <summary>
/// The main theme: two minutes in six sections that loop. It is heard for hours, so no two sections are scored alike, and the melody
/// rests for half of the time.
/// </summary>
internal sealed class StreetTheme
{
    private const float Beat = 60f / 92f;
    private const int BarsPerSection = 8;
    private const float SectionLength = BarsPerSection * 4 * Beat;

    private const string Verse =
        "F3+A3+C4+E4/4 E3+G3+C4+D4/4 D3+F3+A3+E4/4 D3+F3+Bb3+C4/4 F3+A3+C4+E4/4 E3+G3+C4+D4/4 D3+F3+Bb3+C4/4 E3+G3+Bb3+D4/4";
    private const string VerseRoots = "F2 C2 D2 Bb1 F2 C2 Bb1 C2";
    private const string Chorus =
        "F3+A3+D4+E4/4 F3+A3+C4+D4/4 D3+G3+Bb3+F4/4 E3+G3+C4+D4/4 F3+A3+C4+E4/4 E3+A3+C4+G4/4 D3+F3+Bb3+D4/4 E3+G3+Bb3+D4/4";
    private const string ChorusRoots = "D2 F2 G2 C2 F2 A1 Bb1 C2";
    private const string Bridge =
        "F3+A3+Bb3+D4/4 E3+G3+A3+C4/4 F3+G3+Bb3+D4/4 F3+A3+C4+D4/4 F3+A3+Bb3+D4/4 E3+G3+A3+C4/4 Eb3+G3+Bb3+D4/4 E3+G3+Bb3+C4/4";
    private const string BridgeRoots = "Bb1 A1 G1 D2 Bb1 A1 Eb2 C2";

    private const string Call =
        "-/0.5 C5/0.5 D5/0.5 F5/1 A5/1.5 G5/1.5 E5/0.5 C5/2 -/0.5 D5/0.5 F5/0.5 G5/1 F5/0.5 D5/1 E5/1.5 G5/0.5 C5/2";
    private const string Answer =
        "-/0.5 A5/0.5 G5/0.5 F5/1 C5/1.5 E5/1 G5/0.5 A5/0.5 C6/2 -/0.5 Bb5/0.5 A5/0.5 F5/1 D5/1.5 E5/1 D5/0.5 C5/2.5";
    private const string Lift = "D5/1.5 E5/0.5 F5/1 A5/1 G5/0.5 F5/1 C5/2.5 -/0.5 D5/0.5 G5/1 Bb5/1 A5/1 G5/4";
    private const string Lullaby = "D5/3 F5/1 E5/2 C5/2 Bb4/3 D5/1 A4/4 -/1 D5/1 F5/1 A5/1 G5/2 E5/2 G5/2 D5/2 E5/4";

    private static readonly Section[] Sections =
    [
        new(Verse, VerseRoots, Groove.Light),
        new(Verse, VerseRoots, Groove.Full) { Melody = $"-/16 {Call}" },
        new(Chorus, ChorusRoots, Groove.Full) { Melody = $"-/16 {Answer}", HasArpeggio = true },
        new(Bridge, BridgeRoots, Groove.None) { Melody = Lullaby },
        new(Bridge, BridgeRoots, Groove.Light) { HasArpeggio = true },
        new(Chorus, ChorusRoots, Groove.Full) { Melody = $"{Lift} {Answer}" },
    ];

    private readonly StereoMix _mix = new(Sections.Length * SectionLength);
    private readonly Dictionary<(Func<float, AudioBuffer> Instrument, float Pitch), AudioBuffer> _notes = [];
    private readonly AudioBuffer _kick = MoveSounds.Thump(125f, 46f, 0.28f) + MoveSounds.Knock(240f, 0.03f) * 0.3f;
    private readonly AudioBuffer _hat = AudioBuffer.Noise(0.06f, 5).BandPass(8500f, 0.7f).WithEnvelope(Envelope.AttackDecay(0.001f, 0.05f));
    private readonly AudioBuffer _snare =
        AudioBuffer.Noise(0.2f, 3).BandPass(1900f, 0.5f).WithEnvelope(Envelope.AttackDecay(0.002f, 0.18f))
        + MoveSounds.Knock(210f, 0.08f) * 0.5f;

    private enum Groove
    {
        None,
        Light,
        Full,
    }

    public static float[] Compose()
    {
        var theme = new StreetTheme();
        foreach (var (index, section) in Sections.Index())
        {
            theme.Add(section, index * SectionLength);
        }

        return theme._mix.ToSamples(0.7f);
    }

    private void Add(Section section, float start)
    {
        // Longer than the section, so that its last notes ring into the next.
        var wet = new StereoMix(SectionLength + 2f);
        AddChords(section, start, wet);
        AddBass(section, start);
        AddDrums(section.Groove, start, wet);
        foreach (var note in NoteParser.Parse(section.Melody))
        {
            wet.Add(Play(Mallet, note.Pitch), note.Start * Beat, 0.28f, 0.15f);
        }

        _mix.Add(wet, new Reverb(1.6f, 0.5f, 0.22f), start);
    }

    private void AddChords(Section section, float start, StereoMix wet)
    {
        (float Beat, float Volume)[] rhythm = section.Groove == Groove.None ? [(0f, 0.2f)] : [(0f, 0.24f), (1.5f, 0.15f), (2.75f, 0.18f)];
        foreach (var (index, note) in NoteParser.Parse(section.Chords).Index())
        {
            var voice = index % 4;
            var side = voice / 3f - 0.5f;
            wet.Add(Play(Pad, note.Pitch), note.Start * Beat, 0.07f, side);
            foreach (var (beat, volume) in rhythm)
            {
                _mix.Add(Play(Keys, note.Pitch), start + (note.Start + beat) * Beat + 0.006f * voice, volume, side * 0.6f);
            }

            // Up through the chord and down again.
            foreach (var eighth in section.HasArpeggio ? [voice, 7 - voice] : Array.Empty<int>())
            {
                wet.Add(Play(Strings, note.Pitch * 2f), (note.Start + Swing(eighth)) * Beat, 0.1f, -side);
            }
        }
    }

    private void AddBass(Section section, float start)
    {
        foreach (var (bar, root) in NoteParser.Parse(section.Roots).Index())
        {
            var at = start + bar * 4 * Beat;
            _mix.Add(Play(LongBass, root.Pitch), at, 0.17f);
            if (section.Groove != Groove.None)
            {
                _mix.Add(Play(ShortBass, root.Pitch), at + 1.5f * Beat, 0.17f);
            }

            if (section.Groove == Groove.Full)
            {
                _mix.Add(Play(ShortBass, root.Pitch * 2f), at + 2.5f * Beat, 0.17f);
                _mix.Add(Play(ShortBass, root.Pitch * 1.5f), at + 3f * Beat, 0.17f);
            }
        }
    }

    private void AddDrums(Groove groove, float start, StereoMix wet)
    {
        for (var bar = 0; bar < BarsPerSection && groove != Groove.None; bar++)
        {
            foreach (var beat in groove == Groove.Full ? [0f, 1.75f, 2.5f] : (ReadOnlySpan<float>)[0f])
            {
                _mix.Add(_kick, start + (bar * 4 + beat) * Beat, beat == 0f ? 0.24f : 0.16f);
            }

            var isFill = bar == BarsPerSection - 1;
            foreach (var beat in isFill ? [1f, 3f, 3.5f, 3.75f] : groove == Groove.Full ? [1f, 3f] : (ReadOnlySpan<float>)[])
            {
                wet.Add(_snare, (bar * 4 + beat) * Beat, beat > 3f ? 0.2f : 0.32f, -0.1f);
            }

            for (var eighth = 0; eighth < 8; eighth++)
            {
                _mix.Add(_hat, start + (bar * 4 + Swing(eighth)) * Beat, eighth % 2 == 0 ? 0.13f : 0.22f, 0.3f);
            }
        }
    }

    private AudioBuffer Play(Func<float, AudioBuffer> instrument, float pitch) =>
        _notes.TryGetValue((instrument, pitch), out var note) ? note : _notes[(instrument, pitch)] = instrument(pitch);

    /// <summary>The beat of an eighth note; every second one is slightly late.</summary>
    private static float Swing(int eighth) => eighth * 0.5f + eighth % 2 * 0.04f;

    private static AudioBuffer Strings(float pitch) =>
        AudioBuffer.Pluck(0.7f, pitch, 0.5f, 7).WithEnvelope(Envelope.AttackDecay(0.002f, 0.7f));

    private static AudioBuffer LongBass(float pitch) => Bass(pitch, 1.3f * Beat);

    private static AudioBuffer ShortBass(float pitch) => Bass(pitch, 0.45f * Beat);

    private static AudioBuffer Pad(float pitch)
    {
        const float Bar = 4 * Beat;
        return (AudioBuffer.Tone(Bar + 0.5f, pitch * 1.004f, Waveform.Saw) + AudioBuffer.Tone(Bar + 0.5f, pitch * 0.996f, Waveform.Saw))
            .LowPass(Envelope.Lfo(1500f, 500f, 0.2f)).WithEnvelope(Envelope.AttackHoldRelease(0.5f, Bar - 0.5f, 0.5f));
    }

    private static AudioBuffer Keys(float pitch) =>
        (AudioBuffer.FmTone(1.1f, pitch, 1f, Envelope.AttackDecay(0.002f, 0.9f) * 2f)
            + AudioBuffer.FmTone(0.4f, pitch, 7f, 0.9f).WithEnvelope(Envelope.AttackDecay(0.001f, 0.25f)) * 0.35f)
        .WithEnvelope(Envelope.AttackDecay(0.004f, 1.1f));

    private static AudioBuffer Bass(float pitch, float seconds) =>
        AudioBuffer.Tone(seconds, pitch, Waveform.Saw).LowPass(Envelope.Sweep(900f, 220f, 0.25f), 0.9f).Distort(1.4f)
            .WithEnvelope(Envelope.AttackHoldRelease(0.008f, seconds - 0.07f, 0.06f));

    private static AudioBuffer Mallet(float pitch) =>
        AudioBuffer.FmTone(1.2f, pitch, 4f, Envelope.AttackDecay(0.001f, 0.2f) * 1.2f).WithEnvelope(Envelope.AttackDecay(0.002f, 1.1f));

    private sealed record Section(string Chords, string Roots, Groove Groove)
    {
        public string Melody { get; init; } = "";

        public bool HasArpeggio { get; init; }
    }
}
