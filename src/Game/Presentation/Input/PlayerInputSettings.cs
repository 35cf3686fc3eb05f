namespace Skyline.Presentation.Input;

/// <summary>Player input tuning and bindings.</summary>
public sealed class PlayerInputSettings
{
    public InputType InputType { get; init; }

    public KeyboardInputConfig KeyboardConfig { get; init; } = new();

    /// <summary>Seconds after which a press is a hold.</summary>
    public float HoldDelay { get; init; } = 0.25f;
}
