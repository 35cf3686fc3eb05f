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
            if (val == 1f)
            {
                // Renderers without values of their own are drawn together.
                light.Values.Remove("Tint");
                continue;
            }

            var full = light.Material.Values.GetColor("Tint", Color.White);
            light.Values.Set("Tint", light.Material.IsTransparent ? full.WithAlpha(full.A * val) : full * val);
        }
    }

    protected override void OnEnabled() => FlashLampSwitcher.Instance?.AddLight(this);

    protected override void OnDisabled()
    {
        FlashLampSwitcher.Instance?.RemoveLight(this);

        // Switched off by day, it would stay dark if it came back at night.
        SetState(true);
        SetIntensity(1f);
    }
}
