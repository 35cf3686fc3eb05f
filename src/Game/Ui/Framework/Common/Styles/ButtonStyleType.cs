namespace Skyline.Ui.Framework.Common.Styles;

/// <summary>A button's visual emphasis.</summary>
public enum ButtonStyleType
{
    Neutral = 0,

    /// <summary>Looks disabled.</summary>
    Disable = 1,

    /// <summary>The primary action.</summary>
    CTA = 2,

    /// <summary>A secondary action.</summary>
    SubCTA = 3,

    /// <summary>Ends or refuses something.</summary>
    Cancel = 4,

    /// <summary>Takes a reward.</summary>
    Claim = 5,
}
