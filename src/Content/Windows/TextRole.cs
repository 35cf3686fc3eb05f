namespace Skyline.Content.Windows;

/// <summary>What a text is for; its font, size and colour follow from that.</summary>
public enum TextRole
{
    /// <summary>The one loud word of a screen.</summary>
    Display,
    Title,
    Heading,
    Body,

    /// <summary>What has to be read over the city itself.</summary>
    Caption,

    /// <summary>What only explains.</summary>
    Note,

    /// <summary>Amounts, levels and scores.</summary>
    Number,
}
