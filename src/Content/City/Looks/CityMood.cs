using Skyline.Engine.Drawing;
using Skyline.Engine.Scenes;
using Skyline.Utilities.Lighting;

namespace Skyline.Content.City.Looks;

/// <summary>Sets the view distance, registers the city's lights with the palette system and applies the first palette.</summary>
internal sealed class CityMood(VisualSetter setter, CityLights lights, Palette palette, Picture clouds) : Component
{
    protected override void OnEnabled()
    {
        Runtime.Drawing.Daylight.Clouds = clouds;
        Runtime.Cameras.Output.Far = HorizonDrawer.Sight;
        setter.Add(lights);
        setter.SetPalette(palette);
    }
}
