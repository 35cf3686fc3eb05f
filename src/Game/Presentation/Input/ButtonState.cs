namespace Skyline.Presentation.Input;

/// <summary>What a button is doing. Single bits, so that a skill can name several.</summary>
[Flags]
public enum ButtonState
{
    None = 0,
    Press = 1,
    Tap = 2,
    Hold = 4,
    Release = 8,
}
