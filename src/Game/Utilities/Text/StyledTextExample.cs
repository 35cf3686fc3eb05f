using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Diagnostics;

namespace Skyline.Utilities.Text;

/// <summary>A sample for <see cref="StyledText"/>: logs a text with the chosen styles when it starts.</summary>
public sealed class StyledTextExample : Component
{
    public required string Text { get; init; }

    public Color? Color { get; init; }

    public int? Size { get; init; }

    public bool IsItalic { get; init; }

    public bool IsBold { get; init; }

    protected override void OnStarted()
    {
        var text = Color is { } color ? StyledText.SetColor(Text, color) : Text;
        text = Size is { } size ? StyledText.SetSize(text, size) : text;
        text = IsItalic ? StyledText.Italic(text) : text;
        DevLogs.Log(IsBold ? StyledText.Bold(text) : text);
    }
}
