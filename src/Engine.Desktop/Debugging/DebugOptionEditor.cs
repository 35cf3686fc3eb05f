using ImGuiNET;
using Skyline.Engine.Core.Diagnostics;
using Skyline.Engine.Debugging;

namespace Skyline.Engine.Desktop.Debugging;

/// <summary>Draws one option with the control that fits it.</summary>
internal static class DebugOptionEditor
{
    private const float FieldWidth = 15f;

    public static void Draw(DebugOption option)
    {
        if (option.Press is { } press)
        {
            if (ImGui.Button(option.Label))
            {
                Run(option, press);
            }
        }
        else if (option.Set is not { } set)
        {
            ImGui.TextWrapped($"{option.Label}: {Read(option)}".Replace("%", "%%"));
        }
        else if (Edit(option, Read(option)) is { } edited)
        {
            Run(option, () => set(edited));
        }
    }

    /// <summary>Returns the new value, or null when it was left alone.</summary>
    private static object? Edit(DebugOption option, object? value)
    {
        ImGui.SetNextItemWidth(FieldWidth * ImGui.GetFontSize());
        switch (value)
        {
            case bool flag:
                return ImGui.Checkbox(option.Label, ref flag) ? flag : null;
            case int whole:
                return ImGui.InputInt(option.Label, ref whole, option.Step) ? Math.Max(whole, option.Minimum) : null;
            case float number:
                return ImGui.InputFloat(option.Label, ref number, 0.1f) ? number : null;
            case Enum member:
                return Pick(option.Label, value, Enum.GetValues(member.GetType()).Cast<object>());
            default:
                return Pick(option.Label, value, option.Choices ?? []);
        }
    }

    private static object? Pick(string label, object? value, IEnumerable<object> choices)
    {
        object? picked = null;
        if (ImGui.BeginCombo(label, $"{value}", ImGuiComboFlags.HeightLarge))
        {
            foreach (var choice in choices)
            {
                picked = ImGui.Selectable($"{choice}", choice.Equals(value)) ? choice : picked;
            }

            ImGui.EndCombo();
        }

        return picked;
    }

    // No error may leave these two: ImGui aborts the process when a frame ends with a window still open.
    private static object? Read(DebugOption option)
    {
        try
        {
            return option.Get?.Invoke();
        }
        catch (Exception error)
        {
            return error.Message;
        }
    }

    private static void Run(DebugOption option, Action action)
    {
        try
        {
            action();
        }
        catch (Exception error)
        {
            Log.Error($"The debug option '{option.Label}'", error);
        }
    }
}
