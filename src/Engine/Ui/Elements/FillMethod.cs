namespace Skyline.Engine.Ui.Elements;

/// <summary>The direction in which an image is partially filled.</summary>
public enum FillMethod
{
    /// <summary>All of it.</summary>
    Whole,

    /// <summary>From the left.</summary>
    Horizontal,

    /// <summary>From the bottom.</summary>
    Vertical,

    /// <summary>Clockwise from the top.</summary>
    Radial,
}
