namespace Skyline.Engine.Ui.Typography;

/// <summary>The base style of a text, before tags.</summary>
public readonly record struct TextStyle(Font Font, float Size)
{
    /// <summary>Horizontal alignment: 0 left, 0.5 centred, 1 right.</summary>
    public float Alignment { get; init; }

    /// <summary>Line height multiplier; 0 counts as 1.</summary>
    public float LineSpacing { get; init; }

    public bool IsWrapped { get; init; }

    public bool IsUpperCase { get; init; }

    /// <summary>Enables tags in angle brackets.</summary>
    public bool IsRichText { get; init; }
}
