using System.Numerics;
using Skyline.Content.City.Lighting;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.TestSupport;
using Skyline.Utilities.Lighting;

namespace Skyline.Tests.Utilities.Lighting;

public sealed class PaletteTests : GameTest
{
    private readonly CityPalettes _palettes = new();
    private readonly VisualSetter _visuals;

    public PaletteTests() => _visuals = Place<VisualSetter>();

    private Daylight Daylight => Game.Rendering.Daylight;

    [Fact]
    public void The_first_palette_is_there_at_once_and_the_next_comes_little_by_little()
    {
        _visuals.SetPalette(_palettes.Day);
        Assert.Equal(_palettes.Day.Skybox.Zenith, Daylight.Zenith);
        var high = Daylight.SunDirection.Y;

        _visuals.SetPalette(_palettes.Evening, 1f);
        Frames(5, 0.1f);
        Assert.Equal(Color.Lerp(_palettes.Day.Ambient, _palettes.Evening.Ambient, 0.5f).R, Daylight.SkyLight.R, 1e-4f);
        Frames(6, 0.1f);
        Assert.Equal(_palettes.Evening.Skybox.Haze, Daylight.Haze);
        Assert.InRange(Daylight.SunDirection.Y, 0.1f, high / 2f);
    }

    [Fact]
    public void The_light_comes_from_where_the_preset_points_away_from()
    {
        _visuals.SetPalette(At(TimeState.Day, new Vector3(90f, 0f, 0f)));
        Assert.True(Vector3.Distance(Vector3.UnitY, Daylight.SunDirection) < 1e-4f);
        Assert.Equal(new Color(1f, 0.5f, 0f), Daylight.SunColor);
    }

    [Fact]
    public void Materials_follow_the_palettes()
    {
        var lamp = new Material("Lamp");
        _visuals.SetPalette(At(TimeState.Day, default, 0f));
        _visuals.Add(new MaterialSwitcher(lamp, static palette => palette.LampFlashlight));
        _visuals.SetPalette(At(TimeState.Night, default, 4f), 1f);
        Frames(5, 0.1f);
        Assert.Equal(2f, lamp.Values.GetFloat("Glow"), 1e-4f);
    }

    [Fact]
    public void Lamps_shine_at_night_also_those_that_come_later()
    {
        Place<FlashLampSwitcher>();
        var early = Lamp();
        Assert.False(early.IsVisible);

        _visuals.SetPalette(At(TimeState.Day));
        _visuals.SetPalette(At(TimeState.Night), 1f);
        Frames(5, 0.1f);
        Assert.True(early.IsVisible);
        Assert.Equal(0.5f, early.Values.GetColor("Tint").R, 1e-4f);
        Frames(7, 0.1f);
        Assert.True(Lamp().IsVisible);

        _visuals.SetPalette(At(TimeState.Dawning), 0.2f);
        Frames(4, 0.1f);
        Assert.False(early.IsVisible || Lamp().IsVisible);

        early.Object.IsActive = false;
        _visuals.SetPalette(At(TimeState.Night));
        early.Object.IsActive = true;
        Assert.True(early is { IsVisible: true, HasValues: false });
    }

    private static Palette At(TimeState time, Vector3 rotation = default, float glow = 0f) => new($"{time}")
    {
        Time = time,
        Ambient = Color.White,
        Light = new DirectionLightPreset(rotation, 2f, new Color(0.5f, 0.25f, 0f)),
        Skybox = default,
        LampFlashlight = new MaterialPreset([], [new MaterialFloat("Glow", glow)]),
    };

    private MeshRenderer Lamp()
    {
        var light = Place<MeshRenderer>();
        light.Material = new Material("Lamp", ShaderKind.Glow);
        light.Object.Add(new FlashLightController { Flashlight = [light] });
        return light;
    }
}
