using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Debugging;
using Skyline.Engine.Input;

namespace Skyline.Engine.Desktop.Debugging;

/// <summary>Draws one option with the control that fits it. A whole number is typed while the pointer is over it.</summary>
internal sealed class DebugOptionEditor(ImmediateGui gui)
{
    private const float FloatStep = 0.1f;

    public void Draw(DebugOption option)
    {
        try
        {
            if (option.Press is { } press)
            {
                if (gui.Button(option.Label))
                {
                    press();
                }

                return;
            }

            gui.Label($"{option.Label}:");
            if (option.Set is null)
            {
                gui.Label($"{option.Get!()}");
            }
            else if (Edit(option, option.Get!()) is { } edited)
            {
                option.Set(edited);
            }
        }
        catch (Exception error)
        {
            Log.Error($"The debug option '{option.Label}'", error);
        }
    }

    /// <summary>Returns the new value, or null when it was left alone.</summary>
    private object? Edit(DebugOption option, object? value) => value switch
    {
        bool flag => gui.Button(flag ? "on" : "off") ? !flag : null,
        int whole => EditWhole(whole, option.Step) is var edited && edited != whole ? Math.Max(edited, option.Minimum) : null,
        float number => Stepper("-", "+", $"{number:0.##}") is not 0 and var steps ? number + steps * FloatStep : null,
        Enum member => Pick(value, [.. Enum.GetValues(member.GetType()).Cast<object>()]),
        _ => Pick(value, [.. option.Choices ?? []]),
    };

    private int EditWhole(int value, int step)
    {
        long edited = value + (long)step * Stepper("-", "+", $"{value}");
        if (gui.IsHovered)
        {
            edited = gui.Input.WasPressed(Key.Backspace) ? edited / 10 : edited;
            for (var digit = 0; digit < 10; digit++)
            {
                edited = gui.Input.WasPressed(Key.Zero + digit) ? edited * 10 + digit : edited;
            }
        }

        return int.CreateSaturating(edited);
    }

    private object? Pick(object? value, object[] choices) => Stepper("<", ">", $"{value}") is not 0 and var steps && choices.Length > 0
        ? choices[(Math.Max(Array.IndexOf(choices, value), 0) + steps + choices.Length) % choices.Length]
        : null;

    /// <summary>The value comes last, so that its changing width doesn't move the buttons from under the pointer.</summary>
    private int Stepper(string less, string more, string value)
    {
        var steps = (gui.Button(less) ? -1 : 0) + (gui.Button(more) ? 1 : 0);
        gui.Button(value.PadRight(4));
        return steps;
    }
}
