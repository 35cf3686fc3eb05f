using Skyline.Engine.Scenes;

namespace Skyline.Services.Device;

/// <summary>Switches its object off where the game is drawn by something that can't show it.</summary>
public sealed class GraphicDeviceTypeDependantObject : Component
{
    public required IReadOnlyList<GraphicsDeviceType> SupportedDeviceTypes { get; init; }

    protected override void OnStarted()
    {
        if (!SupportedDeviceTypes.Contains(Runtime.Drawing.HasGraphicsCard ? GraphicsDeviceType.GraphicsCard : GraphicsDeviceType.Software))
        {
            Object.IsActive = false;
        }
    }
}
