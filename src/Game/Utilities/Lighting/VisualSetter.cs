using Skyline.Utilities.Scenes;
using Skyline.Utilities.Sequences;

namespace Skyline.Utilities.Lighting;

/// <summary>Gives the city the mood of a palette, at once or little by little.</summary>
public sealed class VisualSetter : Singletone<VisualSetter>
{
    private readonly List<VisualProvider> _providers = [new AmbientSwitcher(), new DirectionLightSwitcher(), new SkySwitcher()];

    public Palette? Palette { get; private set; }

    /// <summary>Lets something more follow the palettes, such as the material of the lamps.</summary>
    public void Add(VisualProvider provider)
    {
        _providers.Add(provider);
        if (Palette is not null)
        {
            provider.Prepare(Palette);
            provider.SetVisual(1f);
        }
    }

    /// <summary>Takes so many game seconds to get there.</summary>
    public void SetPalette(Palette palette, float duration = 0f)
    {
        StopSequences();
        FlashLampSwitcher.Instance?.Prepare(Palette?.Time ?? TimeState.Day, palette.Time);
        Palette = palette;
        foreach (var provider in _providers)
        {
            provider.Prepare(palette);
        }

        // Told that the change is over, the lamps that come later are switched like all others.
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
