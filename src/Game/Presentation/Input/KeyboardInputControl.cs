using Skyline.Engine.Input;

namespace Skyline.Presentation.Input;

/// <summary>Binds one key or button to an action; an action may have several.</summary>
public sealed record KeyboardInputControl(string Action)
{
    public Key? Key { get; init; }

    public MouseButton? Mouse { get; init; }

    public PadButton? Pad { get; init; }

    public InputDeviceKind Device => Pad is null ? InputDeviceKind.KeyboardAndMouse : InputDeviceKind.Gamepad;

    /// <summary>Also true for a press that was over before the frame began.</summary>
    public bool IsDown(InputSystem input) =>
        WasPressed(input)
        || (Key is { } key && input.IsDown(key))
        || (Mouse is { } mouse && input.IsDown(mouse))
        || (Pad is { } pad && input.IsDown(pad));

    public bool WasPressed(InputSystem input) =>
        (Key is { } key && input.WasPressed(key))
        || (Mouse is { } mouse && input.WasPressed(mouse))
        || (Pad is { } pad && input.WasPressed(pad));

    /// <inheritdoc cref="InputSystem.Consume(Engine.Input.Key)"/>
    public void Consume(InputSystem input)
    {
        if (Key is { } key)
        {
            input.Consume(key);
        }

        if (Mouse is { } mouse)
        {
            input.Consume(mouse);
        }

        if (Pad is { } pad)
        {
            input.Consume(pad);
        }
    }
}
