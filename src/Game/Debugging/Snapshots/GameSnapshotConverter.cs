/*
 * Defines the text form of a snapshot: lines with semicolons between their fields, first the
 * preferences and the seed, then sections for input, player and enemies, each opened by a
 * separator line. Writing covers all of these, while reading stops before the player and enemy
 * sections. Both directions share the constants, and WriteAction and ReadAction mirror each other,
 * so a change of format has to be made in both.
 */
using System.Globalization;
using System.Numerics;
using Skyline.Debugging.Replay;

namespace Skyline.Debugging.Snapshots;

/// <summary>Writes a snapshot as text and reads it back, with the same numbers in every locale.</summary>
public static class GameSnapshotConverter
{
    private const string RandomSeedKey = "RandomSeed";
    private const string InputActionsSeparator = "---INPUTS---";
    private const string PlayerStateSeparator = "---PLAYER---";
    private const string EnemiesStateSeparator = "---ENEMIES--";
    private const char LineSeparatorPattern = ';';

    /// <summary>More than any recording has of seconds or pixels; beyond it, the camera's angles would lose their precision.</summary>
    private const float LargestNumber = 1e6f;

    public static string Convert(IGameSnapshot snapshot)
    {
        string[] lines =
        [
            .. snapshot.PreferencesSnapshot.Select(static entry => Join(entry.Key, entry.Value)),
            Join(RandomSeedKey, snapshot.RandomSeed),
            .. Section(InputActionsSeparator, [.. snapshot.InputActions.Select(WriteAction)]),
            .. Section(PlayerStateSeparator, snapshot.PlayerState is { Length: > 0 } player ? [player] : []),
            .. Section(EnemiesStateSeparator, snapshot.EnemyState),
        ];
        return string.Concat(lines.Select(static line => line + Environment.NewLine));
    }

    /// <exception cref="FormatException">An action or the seed can't be read.</exception>
    public static IGameSnapshot Convert(string text, string name)
    {
        // Splitting at both characters and dropping empty pieces accepts either kind of line
        // ending.
        var lines = text.Split(['\r', '\n'], StringSplitOptions.RemoveEmptyEntries)
            .TakeWhile(static line => line is not (PlayerStateSeparator or EnemiesStateSeparator)).ToList();
        var preferences = new Dictionary<string, string>();
        foreach (var line in lines.TakeWhile(static line => line != InputActionsSeparator))
        {
            // Splits at the first semicolon only, so "a;b;c" gives the key a and the value "b;c".
            // A line without a semicolon is skipped, and a repeated key keeps its last value.
            if (line.Split(LineSeparatorPattern, 2) is [var key, var value])
            {
                preferences[key] = value;
            }
        }

        // The seed is stored like a preference but isn't one, so it is taken out of them here.
        if (!preferences.Remove(RandomSeedKey, out var seed) || !Guid.TryParse(seed, out _))
        {
            throw new FormatException("The random seed is missing or no GUID.");
        }

        // Without the separator there are no actions. The query is lazy, so the lines are read,
        // and can throw, only when the queue is filled.
        var actions = lines.SkipWhile(static line => line != InputActionsSeparator).Skip(1).Select(ReadAction);
        return new GameSnapshot(preferences, name, seed) { InputActions = new Queue<RawInputAction>(actions) };
    }

    private static string Join(params string[] fields) => string.Join(LineSeparatorPattern, fields);

    /// <summary>
    /// An empty section leaves out its separator as well.
    /// </summary>
    private static string[] Section(string separator, List<string> lines) => lines.Count == 0 ? [] : [separator, .. lines];

    private static string WriteAction(RawInputAction action) => Join(WriteNumber(action.Delay), $"{action.Type}", action.Data switch
    {
        Vector2 vector => $"{WriteNumber(vector.X)}_{WriteNumber(vector.Y)}",
        float number => WriteNumber(number),
        var other => $"{other}",
    });

    /// <summary>
    /// Needs exactly three fields: "1.25;Stick;0.5_-1" becomes a stick action at 1.25 seconds with
    /// the vector (0.5, -1). Enum.TryParse also accepts numbers, so an undefined type such as 9
    /// gets past it and is refused by the last arm of the switch.
    /// </summary>
    private static RawInputAction ReadAction(string line)
    {
        if (line.Split(LineSeparatorPattern) is not [var delay, var name, var data] || !Enum.TryParse<InputActionType>(name, out var type))
        {
            throw Unreadable();
        }

        return new RawInputAction(ReadNumber(delay), type, type switch
        {
            InputActionType.ButtonPress or InputActionType.ButtonRelease => data,
            InputActionType.TouchScreen => bool.Parse(data),
            InputActionType.Frame => ReadNumber(data),
            InputActionType.Stick or InputActionType.Camera when data.Split('_') is [var x, var y] =>
                new Vector2(ReadNumber(x), ReadNumber(y)),
            _ => throw Unreadable(),
        });

        FormatException Unreadable() => new($"The line '{line}' is no input action.");
    }

    private static string WriteNumber(float number) => number.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// A decimal comma is read as a point, so "0,5" gives 0.5. NaN fails the comparison and
    /// infinity is above the limit, so both are refused, just as 2000000 is.
    /// </summary>
    private static float ReadNumber(string text) =>
        float.TryParse(text.Replace(',', '.'), NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
        && MathF.Abs(number) <= LargestNumber
            ? number
            : throw new FormatException($"'{text}' is no number from {-LargestNumber} to {LargestNumber}.");
}
