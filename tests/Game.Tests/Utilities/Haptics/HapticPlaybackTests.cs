using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Controls;
using Skyline.TestSupport;
using Skyline.Utilities.Haptics;

namespace Skyline.Tests.Utilities.Haptics;

public sealed class HapticPlaybackTests : GameTest, IVibrator
{
    private static readonly HapticEffectPlatformPreset Heavy = new(HapticPreset.HeavyImpact);

    public HapticPlaybackTests() => DeviceVibrator.Vibrator = this;

    public void Vibrate(ReadOnlySpan<long> pattern, int repeat, float amplitude, float frequency) =>
        Story.Add($"{string.Join('-', pattern[1..].ToArray())}x{amplitude}@{frequency}");

    public void Cancel() => Story.Add("cancel");

    public override void Dispose()
    {
        DeviceVibrator.Vibrator = null;
        HapticPlayback.PlayEmphasis = false;
        HapticPlayback.PlayConstant = false;
        HapticPlayback.ConstantDuration = 0f;
        HapticPlayback.FrequencyShift = 0f;
        base.Dispose();
    }

    [Fact]
    public void Vibrations_come_unless_the_player_switched_them_off()
    {
        PlayAll();
        Assert.Equal("20x1@0.5 60x1@0.5 50x0.5@0.5", Told());

        HapticPlayback.Enabled = false;
        PlayAll();
        Assert.Equal("", Told());
        Assert.Equal(0, Game.Preferences.GetInt("Vibro", 1));
    }

    [Theory]
    [InlineData(false, false, "5-10-15x0.5@0.25")]
    [InlineData(false, true, "2000x0.5@0.75")]
    [InlineData(true, true, "25x0.5@0.75")]
    public void An_emphasis_goes_before_a_constant_buzz_and_that_before_the_clip(bool emphasis, bool constant, string felt)
    {
        HapticPlayback.PlayEmphasis = emphasis;
        HapticPlayback.PlayConstant = constant;
        HapticPlayback.ConstantDuration = 2f;
        HapticPlayback.FrequencyShift = -0.25f;
        HapticPlayback.Play(new HapticEffectPreset(Heavy with { HapticClip = new HapticClip(0, 5, 10, 15) }), 0.5f);
        Assert.Equal(felt, Told());
    }

    private void PlayAll()
    {
        var button = new SceneObject("Button");
        button.Add<Element>();
        button.Add<Button>();
        button.Add<VibrateButton>();
        Game.Scenes.Add(button).Require<Button>().Click();
        HapticPlayback.Play((VibrateType)3);
        HapticPlayback.Play(HapticPreset.Success);
        HapticPlayback.Play(new HapticEffectPreset(Heavy), 0.5f);
        HapticPlayback.Play(new HapticEffectPreset(Heavy, IsEnabled: false), 0.5f);
        HapticPlayback.Play(new HapticEffectPreset(Heavy with { IsEnabled = false }, OtherPreset: Heavy), 0.5f);
        HapticPlayback.Play(null, 1f);
    }
}
