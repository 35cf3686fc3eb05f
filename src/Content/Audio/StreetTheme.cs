using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Audio;

/// <summary>Free-roam music: a sixteen-bar loop.</summary>
internal static class StreetTheme
{
    private const float Beat = 60f / 92f;
    private const int Bars = 16;

    private const string Chords =
        "F3+A3+C4+E4/4 E3+G3+C4+D4/4 D3+F3+A3+E4/4 D3+F3+Bb3+C4/4 F3+A3+C4+E4/4 E3+G3+C4+D4/4 D3+F3+Bb3+C4/4 E3+G3+Bb3+D4/4 " +
        "F3+A3+D4+E4/4 F3+A3+C4+D4/4 D3+G3+Bb3+F4/4 E3+G3+C4+D4/4 F3+A3+C4+E4/4 E3+A3+C4+G4/4 D3+F3+Bb3+D4/4 E3+G3+Bb3+D4/4";

    private const string Roots = "F2 C2 D2 Bb1 F2 C2 Bb1 C2 D2 F2 G2 C2 F2 A1 Bb1 C2";

    private const string Melody =
        "-/16 -/0.5 C5/0.5 D5/0.5 F5/1 A5/1.5 G5/1.5 E5/0.5 C5/2 -/0.5 D5/0.5 F5/0.5 G5/1 F5/0.5 D5/1 E5/1.5 G5/0.5 C5/2 " +
        "-/16 -/0.5 A5/0.5 G5/0.5 F5/1 C5/1.5 E5/1 G5/0.5 A5/0.5 C6/2 -/0.5 Bb5/0.5 A5/0.5 F5/1 D5/1.5 E5/1 D5/0.5 C5/2.5";

    public static float[] Compose()
    {
        var dry = new StereoMix(Bars * 4 * Beat);
        var wet = new StereoMix(Bars * 4 * Beat);
        AddChords(dry, wet);
        AddBass(dry);
        AddDrums(dry, wet);
        foreach (var note in NoteParser.Parse(Melody))
        {
            wet.Add(Mallet(note.Pitch), note.Start * Beat, 0.28f, 0.15f);
        }

        dry.Add(wet, new Reverb(1.6f, 0.5f, 0.22f));
        return dry.ToSamples(0.7f);
    }

    private static void AddChords(StereoMix dry, StereoMix wet)
    {
        var notes = NoteParser.Parse(Chords);
        var sounds = notes.Select(note => note.Pitch).Distinct()
            .ToDictionary(pitch => pitch, pitch => (Pad: Pad(pitch), Keys: Keys(pitch)));
        var voice = 0;
        foreach (var note in notes)
        {
            var side = voice++ % 4 / 3f - 0.5f;
            var (pad, keys) = sounds[note.Pitch];
            wet.Add(pad, note.Start * Beat, 0.07f, side);
            foreach (var (beat, volume) in new[] { (0f, 0.24f), (1.5f, 0.15f), (2.75f, 0.18f) })
            {
                dry.Add(keys, (note.Start + beat) * Beat + 0.006f * (voice % 4), volume, side * 0.6f);
            }
        }
    }

    private static void AddBass(StereoMix mix)
    {
        var bar = 0;
        foreach (var root in NoteParser.Parse(Roots))
        {
            foreach (var (beat, octave, length) in new[] { (0f, 1f, 1.3f), (1.5f, 1f, 0.4f), (2.5f, 2f, 0.4f), (3f, 1.5f, 0.8f) })
            {
                mix.Add(Bass(root.Pitch * octave, length * Beat), (bar * 4 + beat) * Beat, 0.17f);
            }

            bar++;
        }
    }

    private static void AddDrums(StereoMix dry, StereoMix wet)
    {
        var kick = MoveSounds.Thump(125f, 46f, 0.28f) + MoveSounds.Knock(240f, 0.03f) * 0.3f;
        var snare = AudioBuffer.Noise(0.2f, 3).BandPass(1900f, 0.5f).WithEnvelope(Envelope.AttackDecay(0.002f, 0.18f))
            + MoveSounds.Knock(210f, 0.08f) * 0.5f;
        var hat = AudioBuffer.Noise(0.06f, 5).BandPass(8500f, 0.7f).WithEnvelope(Envelope.AttackDecay(0.001f, 0.05f));
        for (var bar = 0; bar < Bars; bar++)
        {
            foreach (var beat in (ReadOnlySpan<float>)[0f, 1.75f, 2.5f])
            {
                dry.Add(kick, (bar * 4 + beat) * Beat, beat == 0f ? 0.24f : 0.16f);
            }

            wet.Add(snare, (bar * 4 + 1) * Beat, 0.3f, -0.1f);
            wet.Add(snare, (bar * 4 + 3) * Beat, 0.34f, -0.1f);
            for (var eighth = 0; eighth < 8; eighth++)
            {
                // Swing: every second eighth is slightly late.
                var late = eighth % 2 * 0.04f;
                dry.Add(hat, (bar * 4 + eighth * 0.5f + late) * Beat, eighth % 2 == 0 ? 0.13f : 0.22f, 0.3f);
            }
        }
    }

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
}
