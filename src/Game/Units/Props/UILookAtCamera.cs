using Skyline.Engine.Scenes;

namespace Skyline.Units.Props;

/// <summary>Keeps a world-space panel facing the same way as the main camera.</summary>
public sealed class UILookAtCamera : Component
{
    protected override void OnLateFrame() => Object.Rotation = Runtime.Cameras.Output.Rotation;
}
