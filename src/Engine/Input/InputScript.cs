using System.Globalization;
using System.Numerics;
using Skyline.Engine.Core;

namespace Skyline.Engine.Input;

/// <summary>
/// Replays input from text, one frame-stamped command per line: "30 press W", "90 release W", "100 tap Space", "110 pointer 640 360", "120
/// tap Mouse.Left", "130 tap Pad.South", "140 left-stick 0 1", "200 right-stick 0 0". Keys and buttons use their enum names; "#" starts a
/// comment.
/// </summary>
public sealed class InputScript
{
    private readonly Queue<(long Frame, Action<InputSystem> Act)> _acts;

    public InputScript(string text)
    {
        var acts = new List<(long Frame, Action<InputSystem> Act)>();
        foreach (var line in text.Split('\n'))
        {
            var words = line.Split('#')[0].Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
            if (words.Length > 0)
            {
                Read(words, line.Trim(), acts);
            }
        }

        _acts = new Queue<(long, Action<InputSystem>)>(acts.OrderBy(static a => a.Frame));
    }

    /// <summary>Starts the playback on the next frame.</summary>
    public void Play(Runtime game)
    {
        ActFor(game.Clock.Frame + 1);
        game.On(FramePhase.Cleanup, () => ActFor(game.Clock.Frame + 1));

        void ActFor(long frame)
        {
            while (_acts.TryPeek(out var next) && next.Frame <= frame)
            {
                _acts.Dequeue().Act(game.Input);
            }
        }
    }

    private static void Read(string[] words, string line, List<(long, Action<InputSystem>)> acts)
    {
        if (words.Length < 3 || !long.TryParse(words[0], CultureInfo.InvariantCulture, out var frame))
        {
            throw Wrong();
        }

        switch (words[1])
        {
            case "press":
                acts.Add((frame, Setter(true)));
                break;
            case "release":
                acts.Add((frame, Setter(false)));
                break;
            case "tap":
                acts.Add((frame, Setter(true)));
                acts.Add((frame + 1, Setter(false)));
                break;
            case "pointer":
                var position = Pair();
                acts.Add((frame, input => input.MovePointer(position, position - input.Pointer)));
                break;
            case "left-stick":
                var left = Pair();
                acts.Add((frame, input => input.LeftStick = left));
                break;
            case "right-stick":
                var right = Pair();
                acts.Add((frame, input => input.RightStick = right));
                break;
            default:
                throw Wrong();
        }

        Action<InputSystem> Setter(bool isDown)
        {
            return words[2].Split('.') switch
            {
                ["Mouse", var name] when Enum.TryParse<MouseButton>(name, out var button) => input => input.Set(button, isDown),
                ["Pad", var name] when Enum.TryParse<PadButton>(name, out var button) => input => input.Set(button, isDown),
                [var name] when Enum.TryParse<Key>(name, out var key) => input => input.Set(key, isDown),
                _ => throw Wrong(),
            };
        }

        Vector2 Pair() => words.Length == 4
            && float.TryParse(words[2], CultureInfo.InvariantCulture, out var x)
            && float.TryParse(words[3], CultureInfo.InvariantCulture, out var y)
                ? new Vector2(x, y)
                : throw Wrong();

        FormatException Wrong() => new($"The script's line '{line}' can't be understood.");
    }
}
