namespace Skyline.Presentation.Input;

/// <summary>How the player's hands are read.</summary>
public sealed class PlayerInputSettings
{
    public InputType InputType { get; init; }

    public KeyboardInputConfig KeyboardConfig { get; init; } = new();

    /// <summary>Seconds after which a press is a hold.</summary>
    public float HoldDelay { get; init; } = 0.25f;
}
