using static Skyline.Content.Audio.Instruments;

namespace Skyline.Content.Audio;

/// <summary>
/// The main theme: seven minutes in twenty sections of eight bars, which loop. It is heard for hours, so no two sections are scored alike,
/// and the melody rests for half of the time.
/// </summary>
internal static class StreetScore
{
    /// <summary>Of each chord, which lasts for a bar: its bass and four voices.</summary>
    public const int NotesPerChord = 5;

    // F major.
    private const string Verse =
        "F2+F3+A3+C4+E4 C2+E3+G3+C4+D4 D2+D3+F3+A3+E4 Bb1+D3+F3+Bb3+C4 "
        + "F2+F3+A3+C4+D4 C2+E3+G3+C4+D4 Bb1+D3+F3+Bb3+C4 C2+E3+G3+Bb3+D4";
    private const string Chorus =
        "D2+D3+A3+D4+F4 F2+F3+A3+C4+D4 G2+D3+G3+Bb3+F4 C2+E3+G3+C4+D4 "
        + "F2+F3+A3+C4+D4 A1+E3+A3+C4+G4 Bb1+D3+F3+Bb3+D4 C2+E3+G3+Bb3+D4";
    private const string Bridge =
        "Bb1+F3+A3+C4+D4 A1+E3+G3+A3+C4 G1+F3+G3+Bb3+D4 D2+F3+A3+C4+D4 "
        + "Bb1+F3+A3+C4+D4 A1+E3+G3+A3+C4 Eb2+F3+G3+Bb3+D4 C2+E3+G3+Bb3+C4";
    private const string Call =
        "-/0.5 C5/0.5 D5/0.5 F5/1 A5/1.5 G5/1.5 E5/0.5 C5/2 -/0.5 D5/0.5 F5/0.5 G5/1 F5/0.5 D5/1 E5/1.5 G5/0.5 C5/2";
    private const string Answer =
        "-/0.5 A5/0.5 G5/0.5 F5/1 C5/1.5 E5/1 G5/0.5 A5/0.5 C6/2 -/0.5 Bb5/0.5 A5/0.5 F5/1 D5/1.5 E5/1 D5/0.5 C5/2.5";
    private const string Lift = "D5/1.5 E5/0.5 F5/1 A5/1 G5/0.5 F5/1 C5/2.5 -/0.5 D5/0.5 G5/1 Bb5/1 A5/1 G5/4";
    private const string Lullaby = "D5/3 F5/1 E5/2 C5/2 Bb4/3 D5/1 A4/4 -/1 D5/1 F5/1 A5/1 G5/2 E5/2 G5/2 D5/2 E5/4";

    // D dorian.
    private const string Alley =
        "D2+F3+A3+C4+E4 G1+F3+A3+B3+D4 D2+F3+A3+C4+E4 G1+D3+A3+B3+F4 "
        + "F2+E3+A3+C4+G4 E2+E3+B3+D4+G4 D2+D3+A3+C4+F4 A1+E3+A3+C#4+G4";
    private const string AlleyMelody = "C5/3 A4/1 B4/3 G4/1 A4/1.5 B4/0.5 C5/1 D5/1 E5/2 C#5/2";

    // From F major over its pedal point to B flat major, and the second theme.
    private const string Rooftops =
        "F2+C4+F4+G4+A4 F2+Bb3+Eb4+G4+Bb4 F2+Bb3+D4+F4+Bb4 F2+A3+C4+F4+A4 "
        + "F2+G3+C4+F4+A4 F2+G3+Bb3+Eb4+Bb4 F2+G3+Db4+F4+Bb4 F2+F3+C4+Eb4+A4";
    private const string Flight =
        "Eb2+F3+Bb3+D4+G4 D2+F3+Bb3+D4+F4 C2+Eb3+Bb3+D4+G4 F2+Eb3+A3+C4+G4 "
        + "Bb1+F3+Bb3+D4+F4 A1+F3+A3+C4+F4 G1+G3+Bb3+D4+F4 F2+A3+C4+Eb4+F4";
    private const string FlightMelody = "F4/1 Bb4/1.5 C5/0.5 D5/1 C5/2 A4/1 C5/1 Bb4/1 D5/1.5 Eb5/0.5 F5/1 Eb5/2 C5/2";
    private const string Landing =
        "Bb1+F3+Bb3+D4+F4 A1+Eb3+A3+C4+F4 C2+Eb3+Bb3+Eb4+G4 F2+Eb3+A3+C4+F4 "
        + "Bb1+F3+Bb3+D4+G4 G1+F3+Bb3+D4+F4 E2+G3+Bb3+D4+G4 A1+E3+A3+C#4+G4";
    private const string LandingMelody =
        "F4/1 Bb4/1.5 C5/0.5 D5/1 C5/1 F5/2 Eb5/1 Eb5/1.5 D5/0.5 C5/1 G4/1 A4/1.5 Bb4/0.5 C5/1 A4/1 Bb4/4";

    // D minor, with the first theme at night, then G minor.
    private const string Night =
        "D2+D3+A3+D4+F4 C2+F3+A3+C4+D4 Bb1+F3+A3+D4+F4 G1+F3+Bb3+D4+G4 "
        + "D2+D3+A3+D4+F4 C2+E3+G3+C4+D4 Bb1+F3+Bb3+D4+F4 A1+E3+A3+C#4+G4";
    private const string NightMelody =
        "-/0.5 C5/0.5 D5/0.5 F5/1 A5/1.5 G5/1.5 E5/0.5 C5/2 -/0.5 D5/0.5 F5/0.5 G5/1 F5/0.5 D5/1 E5/1.5 D5/0.5 C#5/2";
    private const string Chase =
        "D2+F3+A3+D4+F4 F2+F3+A3+C4+F4 C2+G3+C4+D4+E4 G1+G3+Bb3+D4+G4 "
        + "D2+F3+A3+D4+F4 F2+F3+A3+C4+F4 Bb1+F3+Bb3+D4+F4 D2+F#3+A3+C4+D4";
    private const string ChaseMelody =
        "A4/0.5 D5/1 E5/0.5 F5/1.5 E5/0.5 C5/2 A4/2 -/8 "
        + "A4/0.5 D5/1 E5/0.5 F5/1.5 G5/0.5 A5/2 G5/1 F5/1 F5/1.5 E5/0.5 F5/1 D5/1 C5/4";
    private const string Storm =
        "G1+G3+Bb3+D4+G4 Eb2+G3+Bb3+Eb4+G4 C2+Eb3+G3+Bb3+D4 F2+Eb3+A3+C4+F4 "
        + "D2+F3+Bb3+D4+F4 Db2+F3+Ab3+C4+F4 Bb1+F3+Ab3+Bb3+Db4 Eb2+Eb3+G3+Bb3+Db4";
    private const string StormMelody = "Bb4/3 C5/1 Bb4/4 D5/3 Bb4/1 C5/4";

    // A flat major, and the first theme as a memory.
    private const string Rain =
        "Ab1+Bb3+Eb4+G4+C5 Ab1+Bb3+D4+F4+Bb4 Ab1+C4+Eb4+G4+C5 G1+Bb3+F4+G4+D5 "
        + "F2+Ab3+Eb4+G4+C5 Db2+Ab3+Eb4+F4+C5 Bb1+Ab3+Db4+F4+Bb4 Eb2+Ab3+Db4+Eb4+Bb4";
    private const string RainMelody = "G5/3 Eb5/1 D5/2 F5/2 Eb5/3 C5/1 D5/4 -/8 -/2 F5/1 Db5/1 Eb5/4";
    private const string Echo =
        "Ab1+Eb3+Ab3+C4+Eb4 G1+Eb3+G3+Bb3+Eb4 F2+F3+Ab3+Db4+F4 Eb2+Eb3+G3+Bb3+Db4 "
        + "F2+Eb3+Ab3+C4+G4 Db2+F3+Ab3+C4+F4 F2+D3+Ab3+C4+F4 G1+D3+G3+B3+F4";
    private const string EchoMelody =
        "-/0.5 Eb5/0.5 F5/0.5 Ab5/1 C6/1.5 Bb5/1.5 G5/0.5 Eb5/2 -/0.5 F5/0.5 Ab5/0.5 Bb5/1 Ab5/0.5 F5/1 G5/1.5 Bb5/0.5 Eb5/2";

    // C major.
    private const string Prowl =
        "C2+E3+A3+C4+G4 A1+E3+A3+C#4+G4 D2+D3+A3+C4+F4 G1+D3+G3+B3+F4 "
        + "C2+E3+A3+C4+G4 A1+E3+A3+C#4+G4 D2+E3+A3+C4+F#4 G1+D3+A3+B3+F4";
    private const string ProwlMelody =
        "-/1 E5/1 G5/0.5 A5/0.5 G5/1 -/1 E5/1 G5/0.5 F5/0.5 E5/1 -/1 D5/1 F5/0.5 G5/0.5 F5/1 E5/0.5 D5/0.5 B4/1 G4/2";
    private const string Climb =
        "C2+E3+G3+C4+D4 D2+F3+A3+C4+E4 E2+G3+B3+D4+G4 F2+A3+C4+D4+G4 "
        + "F#2+A3+C4+D4+A4 G2+G3+C4+E4+G4 D2+F3+C4+D4+A4 G1+F3+B3+D4+G4";
    private const string ClimbMelody =
        "-/0.5 C5/0.5 D5/0.5 F#5/1 A5/1.5 G5/1.5 E5/0.5 C5/2 -/0.5 D5/0.5 F5/0.5 G5/1 F5/0.5 D5/1 E5/1.5 D5/0.5 B4/2";

    // Over its pedal point back to F major, where both themes meet.
    private const string Sunrise =
        "C2+G3+D4+F4+Bb4 C2+Bb3+D4+F4+Bb4 C2+A3+C4+F4+A4 C2+G3+Bb3+E4+Bb4 "
        + "C2+G3+D4+F4+Bb4 C2+Bb3+D4+F4+Bb4 C2+A3+D4+F4+A4 C2+G3+D4+E4+Bb4";
    private const string Parade =
        "F2+D3+A3+C4+F4 E2+E3+G3+C4+E4 D2+D3+A3+C4+F4 C2+E3+Bb3+C4+G4 "
        + "F2+F3+A3+C4+F4 E2+E3+Bb3+C4+G4 G1+F3+Bb3+D4+G4 C2+E3+Bb3+C4+G4";
    private const string ParadeMelody =
        "C4/1 F4/1.5 G4/0.5 A4/1 G4/2 E4/1 G4/1 F4/1 A4/1.5 Bb4/0.5 C5/1 Bb4/2 G4/2 "
        + "C4/1 F4/1.5 G4/0.5 A4/1 G4/1 C5/2 Bb4/1 Bb4/1.5 A4/0.5 G4/1 D4/1 E4/1.5 F4/0.5 G4/2";
    private const string ParadeDescant = "-/0.5 D5/0.5 F5/0.5 G5/1 F5/0.5 A5/1 G5/1.5 E5/0.5 C5/2";
    private const string Home =
        "F2+D3+A3+C4+G4 A1+E3+G3+C4+G4 D2+F3+A3+C4+E4 Bb1+F3+Bb3+Db4+G4 "
        + "C2+F3+A3+C4+F4 D2+F3+A3+C4+E4 G1+F3+Bb3+D4+F4 C2+F3+Bb3+D4+G4";
    private const string HomeMelody = "-/0.5 C5/0.5 D5/0.5 F5/1 A5/1.5 G5/1.5 E5/0.5 C5/2";

    private const string UpAndDown = "23455432";

    private static readonly Groove Quiet = new("5", "1");
    private static readonly Groove Light = new("6.....4....5....", "1.....1.........", "6", "", "35353535");
    private static readonly Groove Full = new("6.....4....5....", "1.....1...8.4...", "6......4..4.....", ".8.8", "35353535");
    private static readonly Groove Stroll = new("..5..5....5..4..", "1.....8.1.......", "6......4", "", "3.3434.4");
    private static readonly Groove Half = new("5.....4.", "1.........8.....", "6......4........", "..8.", "3.4.3.45");
    private static readonly Groove Drive = new("..4...4...4..4..", "..11..11..11..18", "6666", ".7.7", "3252325232523254");
    private static readonly Groove Sneak = new(".5.5", "1.4.", "5", "", ".4.4");
    private static readonly Groove March = new("5..4..5.", "1..1..8.1..4..8.", "6.....4.6.......", ".8.8", "4353435343534355");

    public static IReadOnlyList<Section> Sections { get; } =
    [
        new(Verse, Light),
        new(Verse, Full, (Mallet, $"-/16 {Call}")),
        new(Chorus, Full, (Mallet, $"-/16 {Answer}")) { Arpeggio = UpAndDown },
        new(Alley, Stroll, (Whistle, $"-/16 {AlleyMelody}")),
        new(Bridge, Quiet, (Mallet, Lullaby)),
        new(Rooftops, Half) { Arpeggio = "2.4.3.5." },
        new(Flight, Full, (Horn, $"-/16 {FlightMelody}")),
        new(Landing, Full, (Horn, LandingMelody)) { Arpeggio = "2345.543" },
        new(Night, Drive, (Mallet, $"-/16 {NightMelody}")) { Arpeggio = "2.32.42.52.42.3." },
        new(Chase, Drive, (Horn, ChaseMelody)),
        new(Storm, Drive with { Keys = "..5..5..5..5..5." }, (Horn, StormMelody)) { Arpeggio = "2345234523452345" },
        new(Rain, Quiet with { Keys = "3" }, (Whistle, RainMelody)),
        new(Echo, Half, (Mallet, EchoMelody)),
        new(Prowl, Sneak, (Pizzicato, ProwlMelody)),
        new(Climb, Sneak, (Whistle, $"-/16 {ClimbMelody}")) { Arpeggio = "2.3.4.5." },
        new(Sunrise, Half) { Arpeggio = "23452345" },
        new(Chorus, March, (Mallet, $"{Lift} {Answer}")),
        new(Parade, March, (Horn, ParadeMelody), (Mallet, $"-/8 {ParadeDescant}")) { Arpeggio = UpAndDown },
        new(Bridge, Stroll) { Arpeggio = UpAndDown },
        new(Home, Half, (Mallet, HomeMelody)),
    ];

    /// <summary>Eight bars.</summary>
    /// <param name="Chords">One for each bar.</param>
    public sealed record Section(string Chords, Groove Groove, params (Instrument Player, string Melody)[] Lines)
    {
        /// <summary>Like a part of the groove; its digits are the notes of the chord, from 1 for the bass.</summary>
        public string Arpeggio { get; init; } = "";
    }

    /// <summary>What each bar is accompanied by. A text has a character for each of its equal steps; digits are volumes.</summary>
    /// <param name="Bass">Its digits are notes of the chord, from 1 for the bass, and 8 for the bass an octave higher.</param>
    public sealed record Groove(string Keys, string Bass, string Kick = "", string Snare = "", string Hat = "");
}
