namespace Skyline.Content.Ui.Kit;

/// <summary>The purpose of a text, which decides its font, size and colour.</summary>
public enum TextRole
{
    /// <summary>A screen's headline.</summary>
    Display,
    Title,
    Heading,
    Body,

    /// <summary>Text that must be legible over the 3D scene.</summary>
    Caption,

    /// <summary>Secondary, explanatory text.</summary>
    Note,

    /// <summary>Amounts, levels and scores.</summary>
    Number,
}
