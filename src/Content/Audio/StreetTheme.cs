using Skyline.Engine.Audio;
using Skyline.Engine.Audio.Synthesis;

namespace Skyline.Content.Audio;

/// <summary>Plays a section of the <see cref="StreetScore"/>.</summary>
internal sealed class StreetTheme
{
    /// <summary>A multiple of four, so that sections join without a click.</summary>
    private const int SamplesPerBeat = 28760;
    private const float Beat = (float)SamplesPerBeat / SoundClip.SampleRate;
    private const int Bar = 4;
    private const int SectionLength = 8 * Bar;

    /// <summary>The snare at a section's end.</summary>
    private const string Fill = "....8.......8.55";

    // They begin a bar early, with what still rings of the section before. That bar, into which this section's end wraps, is cut off.
    private readonly StereoMix _dry = new((Bar + SectionLength) * Beat);
    private readonly StereoMix _wet = new((Bar + SectionLength) * Beat);

    private readonly Dictionary<(Instrument Player, float Pitch, float Beats), AudioBuffer> _notes = [];

    /// <summary>Each makes the samples of one section. They share the notes, which go with the last of them.</summary>
    public static Func<float[]>[] MakeParts()
    {
        var theme = new Lazy<StreetTheme>(static () => new StreetTheme());
        return [.. StreetScore.Sections.Select((section, index) => new Func<float[]>(() =>
        {
            lock (theme)
            {
                return theme.Value.Play(StreetScore.Sections[index == 0 ? ^1 : index - 1], section);
            }
        }))];
    }

    private float[] Play(StreetScore.Section before, StreetScore.Section section)
    {
        _dry.Clear();
        _wet.Clear();
        Add(before, Bar - SectionLength);
        Add(section, Bar);
        _dry.Add(_wet, new Reverb(1.6f, 0.5f, 0.22f));
        return _dry.ToSamples(0.755f, Bar * Beat);
    }

    private void Add(StreetScore.Section section, float start)
    {
        foreach (var (bar, chord) in NoteParser.Parse(section.Chords).Chunk(StreetScore.NotesPerChord).Index())
        {
            AddChord(section, start + bar * Bar, chord);
            AddDrums(section.Groove, start + bar * Bar, isLast: (bar + 1) * Bar == SectionLength);
        }

        foreach (var (player, melody) in section.Lines)
        {
            foreach (var note in NoteParser.Parse(melody))
            {
                Add(_wet, player, note.Pitch, note.Length, start + Swing(note.Start), 0.28f, 0.15f);
            }
        }
    }

    private void AddChord(StreetScore.Section section, float start, MusicNote[] chord)
    {
        foreach (var (beat, note) in Steps(section.Groove.Bass))
        {
            var pitch = note switch { 1 => chord[0].Pitch, 8 => chord[0].Pitch * 2f, _ => chord[note - 1].Pitch / 2f };
            Add(_dry, Instruments.Bass, pitch, beat == 0f ? 1.3f : 0.45f, start + beat, 0.17f);
        }

        for (var voice = 1; voice < chord.Length; voice++)
        {
            var side = SideOf(voice);
            Add(_wet, Instruments.Pad, chord[voice].Pitch, Bar, start, 0.07f, side);
            foreach (var (beat, volume) in Steps(section.Groove.Keys))
            {
                Add(_dry, Instruments.Keys, chord[voice].Pitch, 1f, start + beat + 0.01f * voice, volume * 0.04f, side * 0.6f);
            }
        }

        foreach (var (beat, note) in Steps(section.Arpeggio))
        {
            Add(_wet, Instruments.Strings, chord[note - 1].Pitch * 2f, 1f, start + beat, 0.1f, -SideOf(note - 1));
        }

        static float SideOf(int voice) => (voice - 1) / 3f - 0.5f;
    }

    private void AddDrums(StreetScore.Groove groove, float start, bool isLast)
    {
        AddDrum(_dry, Instruments.Kick, groove.Kick, 0f);
        AddDrum(_wet, Instruments.Snare, isLast && groove.Kick != "" ? Fill : groove.Snare, -0.1f);
        AddDrum(_dry, Instruments.Hat, groove.Hat, 0.3f);

        void AddDrum(StereoMix mix, Instrument drum, string steps, float side)
        {
            foreach (var (beat, volume) in Steps(steps))
            {
                Add(mix, drum, 0f, 0f, start + beat, volume * 0.04f, side);
            }
        }
    }

    private void Add(StereoMix mix, Instrument player, float pitch, float beats, float start, float volume, float side = 0f)
    {
        // Of the section before, only the last bar is still heard.
        if (start < 0f)
        {
            return;
        }

        if (!_notes.TryGetValue((player, pitch, beats), out var note))
        {
            note = _notes[(player, pitch, beats)] = player(pitch, beats * Beat);
        }

        mix.Add(note, start * Beat, volume, side);
    }

    /// <summary>The digits among a bar's equal steps, and their beats.</summary>
    private static IEnumerable<(float Beat, int Digit)> Steps(string bar)
    {
        for (var i = 0; i < bar.Length; i++)
        {
            if (bar[i] != '.')
            {
                yield return (Swing((float)i * Bar / bar.Length), bar[i] - '0');
            }
        }
    }

    /// <summary>Every second eighth is slightly late.</summary>
    private static float Swing(float beat) => beat % 1f == 0.5f ? beat + 0.04f : beat;
}
