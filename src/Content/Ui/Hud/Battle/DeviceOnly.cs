using Skyline.Engine.Input;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Hud.Battle;

/// <summary>Hides a group while the player uses another device.</summary>
internal sealed class DeviceOnly : Component
{
    public required InputDeviceKind Device { get; init; }

    public required ElementGroup Group { get; init; }

    protected override void OnLateFrame() => Group.Opacity = Runtime.Input.LastDevice == Device ? 1f : 0f;
}
