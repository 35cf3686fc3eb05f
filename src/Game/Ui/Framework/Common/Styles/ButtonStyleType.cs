namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>How loudly a button asks to be pressed.</summary>
public enum ButtonStyleType
{
    Neutral = 0,

    /// <summary>Looks as if it could not be pressed.</summary>
    Disable = 1,

    /// <summary>The one thing to do next.</summary>
    CTA = 2,

    /// <summary>A good second choice.</summary>
    SubCTA = 3,

    /// <summary>Ends or refuses something.</summary>
    Cancel = 4,

    /// <summary>Takes a reward.</summary>
    Claim = 5,
}
