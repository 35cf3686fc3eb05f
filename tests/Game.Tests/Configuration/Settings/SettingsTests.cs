using System.Numerics;
using Skyline.Combat.Life;
using Skyline.Configuration.Settings;
using Skyline.Content.Configuration;
using Skyline.Metagame.Core.Configuration;
using Skyline.Services.Device;
using Skyline.Ui.Hud;
using Skyline.Units;
using Skyline.Units.Services;

namespace Skyline.Tests.Configuration.Settings;

public sealed class SettingsTests
{
    [Fact]
    public void The_last_stage_that_is_reached_shows_how_battered_a_unit_is()
    {
        var stages = new UnitDamageRendererSetConfig
        {
            new(10f, UnitDamageStage.Stage0), new(50f, UnitDamageStage.Stage2), new(25f, UnitDamageStage.Stage1),
        };
        Assert.Equal(UnitDamageStage.Stage1, stages.GetDamageStage(60f));
        Assert.Equal(UnitDamageStage.Stage0, stages.GetDamageStage(10f));
        Assert.Equal(
            "Can't find UnitDamageRendererConfig for damage percent 2.5",
            Assert.Throws<ConfigurationException>(() => stages.GetDamageStage(2.5f)).Message);
    }

    [Theory]
    [InlineData(CombatMessageType.Damage, UnitType.Enemy, true)]
    [InlineData(CombatMessageType.Damage, UnitType.Player, false)]
    [InlineData(CombatMessageType.Damage | CombatMessageType.Heal, UnitType.Enemy, false)]
    public void A_style_serves_the_messages_of_its_side_whose_types_it_all_lists(CombatMessageType kinds, UnitType side, bool isServed)
    {
        var condition = new MessageViewCondition(CombatMessageType.Damage | CombatMessageType.CriticalDamage, UnitType.Enemy);
        Assert.Equal(isServed, condition.Covers(new MessageViewCondition(kinds, side)));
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
            Resolutions = [new(2f, At(20f)), new(1f, At(10f)), new(1.5f, At(15f))],
        };
        Assert.Equal(depth, settings.GetOffsetSettings(aspect).Depth, 1e-4f);
        Assert.Equal(depth, settings.GetOffsetSettings(aspect).VerticalBorders.Y, 1e-4f);

        static CameraOffsetSettings At(float depth) => new() { Depth = depth, VerticalBorders = new Vector2(0f, depth) };
    }

    [Fact]
    public void Every_type_of_marker_and_every_share_of_damage_has_its_shipped_look()
    {
        var shipped = ConfigurationAssets.Create();
        Assert.Equal([IndicatorType.None], Enum.GetValues<IndicatorType>().Where(type => shipped.IndicatorsConfig.Get(type) is null));
        var stages = shipped.UnitDamageRendererSet;
        Assert.Equal((UnitDamageStage.Stage0, UnitDamageStage.Stage4), (stages.GetDamageStage(0f), stages.GetDamageStage(1f)));
        Assert.All(shipped.Languages.ObjectsList, static language => Assert.NotNull(language.ViewName));
    }
}
