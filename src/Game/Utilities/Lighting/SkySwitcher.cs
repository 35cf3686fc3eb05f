namespace Skyline.Utilities.Lighting;

/// <summary>Blends the sky, the haze and the light from the ground.</summary>
public sealed class SkySwitcher : VisualProvider
{
    protected override void Blend(Palette previous, Palette current, float t)
    {
        var sky = SkyPreset.Lerp(previous.Skybox, current.Skybox, t);
        Daylight.Zenith = sky.Zenith;
        Daylight.Horizon = sky.Horizon;
        Daylight.SunnyHorizon = sky.SunnyHorizon;
        Daylight.GroundLight = sky.GroundLight;
        Daylight.Haze = sky.Haze;
    }
}
