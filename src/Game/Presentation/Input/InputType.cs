namespace Skyline.Presentation.Input;

/// <summary>What the player plays with; a gamepad counts as keys.</summary>
public enum InputType
{
    KEYBOARD = 0,
    TOUCHSCREEN = 1,
}
