namespace Skyline.Engine.Input;

/// <summary>The families of input devices, for showing matching button prompts.</summary>
public enum InputDeviceKind
{
    KeyboardAndMouse,
    Gamepad,
}
