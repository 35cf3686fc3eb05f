/*
 * On entry, formats the message with the variable's value, wraps it in a colour tag if SetColor is
 * set, and logs it unless it is empty.
 */
using System.Globalization;
using Skyline.Engine.Core.Numerics;
using Skyline.Skills.Graph.Variables;
using Skyline.Skills.Graph.Variables.Types;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Skills.Graph.Nodes.Control;

/// <summary>Writes a message, with a variable in place of {0}, to the development log.</summary>
public sealed class LogTaskNode : TwoSideSkillNode
{
    public SharedVariable? Variable { get; init; }

    public required StringSharedVariable Message { get; init; }

    public bool SetColor { get; init; }

    public Color MessageColor { get; init; }

    protected override void OnEnter()
    {
        // The message is a format string, so literal braces must be doubled; a missing message
        // becomes empty text and is not logged.
        var text = string.Format(CultureInfo.InvariantCulture, Message.Value ?? "", Variable?.GetValue());
        if (text.Length > 0)
        {
            DevLogs.Log(SetColor ? $"<color=#{Hex(MessageColor.R)}{Hex(MessageColor.G)}{Hex(MessageColor.B)}>{text}</color>" : text);
        }
    }

    /// <summary>
    /// Scales a channel to two hex digits after clamping it to 0 to 1: 0.5 gives 127.5, rounded to
    /// 128, written as 80.
    /// </summary>
    private static string Hex(float channel) => $"{(int)MathF.Round(Math.Clamp(channel, 0f, 1f) * 255f):X2}";
}
