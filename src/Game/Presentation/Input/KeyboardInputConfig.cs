namespace Skyline.Presentation.Input;

/// <summary>The key bindings.</summary>
public sealed class KeyboardInputConfig
{
    public IReadOnlyList<KeyboardInputControl> KeyboardControls { get; init; } = [];
}
