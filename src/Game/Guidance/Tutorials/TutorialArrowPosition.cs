namespace Skyline.Guidance.Tutorials;

/// <summary>The side of its target on which the arrow stands.</summary>
public enum TutorialArrowPosition
{
    Top,
    Bottom,
    Left,
    Right,
    TopLeft,
    TopRight,
    BottomLeft,
    BottomRight,
}
