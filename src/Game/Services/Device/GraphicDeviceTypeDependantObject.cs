using Skyline.Engine.Scenes;

namespace Skyline.Services.Device;

/// <summary>Deactivates its object on graphics backends that can't render it.</summary>
public sealed class GraphicDeviceTypeDependantObject : Component
{
    public required IReadOnlyList<GraphicsDeviceType> SupportedDeviceTypes { get; init; }

    protected override void OnStarted()
    {
        if (!SupportedDeviceTypes.Contains(Runtime.Rendering.HasGpu ? GraphicsDeviceType.GraphicsCard : GraphicsDeviceType.Software))
        {
            Object.IsActive = false;
        }
    }
}
