namespace Skyline.Engine.Windows.Controls;

/// <summary>What a player did with a control; sounds follow it.</summary>
public enum ControlAct
{
    Approached,
    Pressed,
    Clicked,

    /// <summary>A value, such as a slider's, was changed.</summary>
    Changed,
}
