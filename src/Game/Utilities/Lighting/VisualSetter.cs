using Skyline.Utilities.Coroutines;
using Skyline.Utilities.Scenes;

namespace Skyline.Utilities.Lighting;

/// <summary>Applies a palette to the city, immediately or over time.</summary>
public sealed class VisualSetter : Singletone<VisualSetter>
{
    private readonly List<VisualProvider> _providers = [new AmbientSwitcher(), new DirectionLightSwitcher(), new SkySwitcher()];

    public Palette? Palette { get; private set; }

    /// <summary>Registers another provider to follow palette changes.</summary>
    public void Add(VisualProvider provider)
    {
        _providers.Add(provider);
        if (Palette is not null)
        {
            provider.Prepare(Palette);
            provider.SetVisual(1f);
        }
    }

    /// <summary>Blends to the palette over a duration in game seconds.</summary>
    public void SetPalette(Palette palette, float duration = 0f)
    {
        StopAllCoroutines();
        FlashLampSwitcher.Instance?.Prepare(Palette?.Time ?? TimeState.Day, palette.Time);
        Palette = palette;
        foreach (var provider in _providers)
        {
            provider.Prepare(palette);
        }

        // Ending the transition lets lamps added later be switched normally.
        this.StartLerp(duration, SetVisual, () => FlashLampSwitcher.Instance?.Prepare(palette.Time, palette.Time));
    }

    private void SetVisual(float val)
    {
        FlashLampSwitcher.Instance?.SetVisual(val);
        foreach (var provider in _providers)
        {
            provider.SetVisual(val);
        }
    }
}
