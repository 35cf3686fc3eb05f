namespace Skyline.Engine.Windows.Controls;

/// <summary>What a control shows about its use.</summary>
public enum ControlState
{
    Normal,

    /// <summary>A pointer lies over it.</summary>
    Hovered,

    /// <summary>It is the one that keys and gamepad act on.</summary>
    Focused,
    Pressed,
    Disabled,
}
