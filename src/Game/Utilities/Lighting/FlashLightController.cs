using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;

namespace Skyline.Utilities.Lighting;

/// <summary>The lamps of one thing, such as a street light, which the night switches on.</summary>
public sealed class FlashLightController : Component
{
    /// <summary>What shines when the lamps are on.</summary>
    public Renderer[] Flashlight { get; set; } = [];

    public void SetState(bool state)
    {
        foreach (var light in Flashlight)
        {
            light.IsVisible = state;
        }
    }

    /// <summary>From dark at 0 to full at 1.</summary>
    public void SetIntensity(float val)
    {
        foreach (var light in Flashlight)
        {
            light.Values.Set("Tint", light.Material.Values.GetColor("Tint", Color.White) * val);
        }
    }

    protected override void OnEnabled() => FlashLampSwitcher.Instance?.AddLight(this);

    protected override void OnDisabled() => FlashLampSwitcher.Instance?.RemoveLight(this);
}
