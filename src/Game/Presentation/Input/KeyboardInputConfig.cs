namespace Skyline.Presentation.Input;

/// <summary>The key bindings. An action's first binding for a device is the one that its glyph shows.</summary>
public sealed class KeyboardInputConfig
{
    /// <summary>Bindings that feed <see cref="InputStates"/>.</summary>
    public IReadOnlyList<KeyboardInputControl> KeyboardControls { get; init; } = [];

    /// <summary>Bindings that the UI reads itself; they never reach the hero.</summary>
    public IReadOnlyList<KeyboardInputControl> Shortcuts { get; init; } = [];

    public IEnumerable<KeyboardInputControl> All => KeyboardControls.Concat(Shortcuts);

    public KeyboardInputControl[] GetControls(string action) =>
        All.Where(control => control.Action == action).ToArray() is [_, ..] controls
            ? controls
            : throw new InvalidOperationException($"The input action '{action}' has no binding.");
}
