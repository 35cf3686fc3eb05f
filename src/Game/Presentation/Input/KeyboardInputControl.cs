using Skyline.Engine.Input;

namespace Skyline.Presentation.Input;

/// <summary>One key or button that does an action; an action may have several.</summary>
public sealed record KeyboardInputControl(string Action)
{
    public Key? Key { get; init; }

    public MouseButton? Mouse { get; init; }

    public PadButton? Pad { get; init; }

    /// <summary>True also for a press that was over before the frame began.</summary>
    public bool IsDown(InputSystem input) =>
        (Key is { } key && (input.IsDown(key) || input.WasPressed(key)))
        || (Pad is { } pad && (input.IsDown(pad) || input.WasPressed(pad)))
        // An uncaptured pointer belongs to the UI.
        || (Mouse is { } mouse && input.CapturesPointer && (input.IsDown(mouse) || input.WasPressed(mouse)));
}
