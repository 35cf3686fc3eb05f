namespace Skyline.Presentation.Input;

/// <summary>A button's state; flags, so a skill can match several.</summary>
[Flags]
public enum ButtonState
{
    None = 0,
    Press = 1,
    Tap = 2,
    Hold = 4,
    Release = 8,
}
