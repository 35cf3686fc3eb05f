namespace Skyline.Presentation.Input;

/// <summary>The table of controls.</summary>
public sealed class KeyboardInputConfig
{
    public IReadOnlyList<KeyboardInputControl> KeyboardControls { get; init; } = [];
}
