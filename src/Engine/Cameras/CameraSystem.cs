namespace Skyline.Engine.Cameras;

/// <summary>All cameras of the running game.</summary>
public sealed class CameraSystem
{
    /// <summary>What the screen shows; placed anew every frame in the moment for cameras.</summary>
    public Camera Output { get; } = new();
}
