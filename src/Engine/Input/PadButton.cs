namespace Skyline.Engine.Input;

/// <summary>The buttons of a gamepad; the four main ones by their places.</summary>
public enum PadButton
{
    South,
    East,
    West,
    North,
    DirectionUp,
    DirectionDown,
    DirectionLeft,
    DirectionRight,
    LeftShoulder,
    RightShoulder,
    LeftTrigger,
    RightTrigger,
    LeftStick,
    RightStick,
    Select,
    Start,
}
