namespace Skyline.Content.Windows;

/// <summary>How loudly a button asks to be pressed.</summary>
public enum ButtonTone
{
    Neutral,

    /// <summary>The one thing to do next.</summary>
    Main,

    /// <summary>A good second choice.</summary>
    Second,

    /// <summary>Takes a reward.</summary>
    Claim,

    /// <summary>Ends or refuses something.</summary>
    Cancel,
}
