using System.Globalization;

namespace Skyline.Engine.Audio.Synthesis;

/// <summary>A note: pitch in Hz, start and length in beats.</summary>
public readonly record struct MusicNote(float Pitch, float Start, float Length);

/// <summary>Parses note text: "A4 C#5/1.5 -/0.5 F3+A3+C4/2" is a note of one beat, a longer one, a rest and a chord of two beats.</summary>
public static class NoteParser
{
    private const string Names = "C D EF G A B";

    public static IReadOnlyList<MusicNote> Parse(string written)
    {
        var notes = new List<MusicNote>();
        var start = 0f;
        foreach (var word in written.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var parts = word.Split('/');
            var length = parts.Length > 1 ? float.Parse(parts[1], CultureInfo.InvariantCulture) : 1f;
            if (parts[0] != "-")
            {
                notes.AddRange(parts[0].Split('+').Select(name => new MusicNote(PitchOf(name), start, length)));
            }

            start += length;
        }

        return notes;
    }

    /// <summary>The pitch of a named note; A4 is 440.</summary>
    public static float PitchOf(string name)
    {
        var step = name.Length > 1 ? Names.IndexOf(name[0], StringComparison.Ordinal) : -1;
        if (step < 0 || !char.IsAsciiDigit(name[^1]))
        {
            throw new FormatException($"'{name}' is no note: it needs a letter from A to G, maybe # or b, and an octave.");
        }

        var shift = name[1] switch
        {
            '#' => 1,
            'b' => -1,
            _ => 0,
        };
        return 440f * MathF.Pow(2f, (step + shift - 9) / 12f + (name[^1] - '4'));
    }
}
