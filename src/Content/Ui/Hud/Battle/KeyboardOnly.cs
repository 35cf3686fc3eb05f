using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>Hides a group while the player uses a gamepad.</summary>
internal sealed class KeyboardOnly : Component
{
    public required ElementGroup Group { get; init; }

    protected override void OnLateFrame() => Group.Opacity = Runtime.Input.LastDevice == InputDeviceKind.KeyboardAndMouse ? 1f : 0f;
}
