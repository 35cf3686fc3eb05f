using Skyline.Engine.Input;
using Skyline.Engine.Scenes;

namespace Skyline.Ui.Tutorials;

/// <summary>What the tutorial's arrow says when it points at this object.</summary>
public sealed class TutorialCaption : Component
{
    public required string PhraseKey { get; init; }

    /// <summary>Replaces the phrase on a gamepad, where the button takes other presses.</summary>
    public string? GamepadPhraseKey { get; set; }

    /// <summary>The input actions that press it; the first that the device has is shown.</summary>
    public IReadOnlyList<string> Actions { get; init; } = [];

    public string GetPhraseKey(InputDeviceKind device) => device == InputDeviceKind.Gamepad ? GamepadPhraseKey ?? PhraseKey : PhraseKey;
}
