namespace Skyline.Engine.Windows.Typography;

/// <summary>How a text is set, apart from what its tags say.</summary>
public readonly record struct TextStyle(Font Font, float Size)
{
    /// <summary>Where lines stand in their room: 0 left, 0.5 centred, 1 right.</summary>
    public float Alignment { get; init; }

    /// <summary>The distance of lines in parts of the font's own; 0 counts as 1.</summary>
    public float LineSpacing { get; init; }

    /// <summary>False lets a line run out of its room instead of breaking it.</summary>
    public bool IsWrapped { get; init; }

    /// <summary>True writes capital letters only.</summary>
    public bool IsUpper { get; init; }

    /// <summary>True takes tags in angle brackets as commands, not as text.</summary>
    public bool IsRich { get; init; }
}
