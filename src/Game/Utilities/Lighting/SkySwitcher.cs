namespace Skyline.Utilities.Lighting;

/// <summary>Blends the sky, the haze and the light from the ground.</summary>
public sealed class SkySwitcher : VisualProvider
{
    protected override void Blend(Palette previous, Palette current, float t)
    {
        var sky = SkyPreset.Lerp(previous.Skybox, current.Skybox, t);
        (Daylight.Zenith, Daylight.Horizon, Daylight.SunnyHorizon) = (sky.Zenith, sky.Horizon, sky.SunnyHorizon);
        (Daylight.GroundLight, Daylight.Haze) = (sky.GroundLight, sky.Haze);
    }
}
