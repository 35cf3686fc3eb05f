namespace Skyline.Presentation.Input;

/// <summary>The input device in use; a gamepad counts as a keyboard.</summary>
public enum InputType
{
    KEYBOARD = 0,
    TOUCHSCREEN = 1,
}
