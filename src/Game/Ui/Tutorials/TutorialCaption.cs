using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Presentation.Input;

namespace Skyline.Ui.Tutorials;

/// <summary>What the tutorial's arrow says when it points at this object.</summary>
public sealed class TutorialCaption : Component
{
    public required string PhraseKey { get; init; }

    /// <summary>Replaces the phrase on a gamepad, where the button takes other presses.</summary>
    public string? GamepadPhraseKey { get; set; }

    /// <summary>The input actions that press it; the first that the device has is shown.</summary>
    public IReadOnlyList<string> Actions { get; init; } = [];

    /// <summary>Whether a key presses it without the focus.</summary>
    public bool HasOwnKey => Actions is not ([] or [InputActions.Submit]);

    /// <summary>What must be read before the target is pressed, so it isn't shaded either.</summary>
    public Element? Surroundings { get; set; }

    public string GetPhraseKey(InputDeviceKind device) => device == InputDeviceKind.Gamepad ? GamepadPhraseKey ?? PhraseKey : PhraseKey;
}
