namespace Skyline.Engine.Windows.Elements;

/// <summary>In which way an image shows only a part of itself.</summary>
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
