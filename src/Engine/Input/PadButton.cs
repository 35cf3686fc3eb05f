namespace Skyline.Engine.Input;

/// <summary>Gamepad buttons; the face buttons are named by position.</summary>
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
