/*
 * Turns the blended light presets of two palettes into the daylight's sun direction and colour.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Utilities.Lighting;

/// <summary>Moves the sun and blends its light.</summary>
public sealed class DirectionLightSwitcher : VisualProvider
{
    protected override void Blend(Palette previous, Palette current, float t)
    {
        // Euler angles blend per component, so 350 to 10 degrees sweeps back through 180.
        var light = DirectionLightPreset.Lerp(previous.Light, current.Light, t);
        Daylight.SunDirection = -Vector3.Transform(Maths.Forward, Maths.Euler(light.LightRotation));
        Daylight.SunColor = light.LightColor * light.LightIntencity;
    }
}
