using System.Numerics;
using Skyline.App.Settings;
using Skyline.Combat.Life;
using Skyline.Metagame.Core.Configuration;
using Skyline.Services.Device;

namespace Skyline.Tests.App.Settings;

public sealed class SettingsTests
{
    [Fact]
    public void The_last_stage_that_is_reached_shows_how_battered_a_unit_is()
    {
        var stages = new UnitDamageRendererSetConfig { new(10f, UnitDamageStage.Stage0), new(50f, UnitDamageStage.Stage2), new(25f, UnitDamageStage.Stage1) };
        Assert.Equal(UnitDamageStage.Stage1, stages.GetDamageStage(60f));
        Assert.Equal(UnitDamageStage.Stage0, stages.GetDamageStage(10f));
        Assert.Equal(
            "Can't find UnitDamageRendererConfig for damage percent 2.5",
            Assert.Throws<ConfigurationException>(() => stages.GetDamageStage(2.5f)).Message);
    }

    [Theory]
    [InlineData(1f, 10f)]
    [InlineData(1.5f, 15f)]
    [InlineData(1.75f, 17.5f)]
    [InlineData(3f, 20f)]
    public void Cameras_find_their_place_between_the_nearest_forms_of_screen(float aspect, float depth)
    {
        var settings = new ScreenResolutionSettings
        {
            Resolutions = [(2f, At(20f)), (1f, At(10f)), (1.5f, At(15f))],
        };
        Assert.Equal(depth, settings.GetOffsetSettings(aspect).Depth, 1e-4f);
        Assert.Equal(depth, settings.GetOffsetSettings(aspect).VerticalBorders.Y, 1e-4f);

        static CameraOffsetSettings At(float depth) => new() { Depth = depth, VerticalBorders = new Vector2(0f, depth) };
    }
}
