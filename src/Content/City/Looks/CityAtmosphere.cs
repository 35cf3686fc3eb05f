using Skyline.Engine.Rendering;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City.Looks;

/// <summary>Sets the view distance, registers the city's lights with the palette system and applies the first palette.</summary>
internal sealed class CityAtmosphere(VisualSetter setter, CityLights lights, Palette palette, Texture clouds) : Component
{
    protected override void OnEnabled()
    {
        Runtime.Rendering.Daylight.Clouds = clouds;
        Runtime.Cameras.Output.Far = HorizonVisuals.ViewDistance;
        setter.Add(lights);
        setter.SetPalette(palette);
    }
}
