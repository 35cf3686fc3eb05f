namespace Skyline.Engine.Ui.Controls;

/// <summary>The visual state of a control.</summary>
public enum ControlState
{
    Normal,

    Hovered,

    /// <summary>Has keyboard and gamepad focus.</summary>
    Focused,
    Pressed,
    Disabled,
}
