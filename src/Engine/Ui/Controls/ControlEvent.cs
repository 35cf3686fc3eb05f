namespace Skyline.Engine.Ui.Controls;

/// <summary>A player's interaction with a control; drives UI sounds.</summary>
public enum ControlEvent
{
    Highlighted,
    Pressed,
    Clicked,

    /// <summary>A value, such as a slider's, was changed.</summary>
    Changed,
}
