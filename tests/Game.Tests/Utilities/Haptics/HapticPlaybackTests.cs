using Skyline.Utilities.Haptics;

namespace Skyline.Tests.Utilities.Haptics;

public sealed class HapticPlaybackTests : GameTest, IVibrator
{
    public HapticPlaybackTests() => HapticPlayback.Vibrator = this;

    public void Vibrate(int milliseconds, float amplitude) => Story.Add($"{milliseconds}x{amplitude}");

    public override void Dispose()
    {
        HapticPlayback.Vibrator = null;
        base.Dispose();
    }

    [Fact]
    public void Vibrations_come_unless_the_player_switched_them_off()
    {
        PlayAll();
        Assert.Equal("20x1 60x1 50x0.5", Told());

        HapticPlayback.Enabled = false;
        PlayAll();
        Assert.Equal("", Told());
        Assert.Equal(0, Game.Preferences.GetInt("Vibro", 1));
    }

    private static void PlayAll()
    {
        HapticPlayback.Play(VibrateType.Pop);
        HapticPlayback.Play((VibrateType)3);
        HapticPlayback.Play(HapticPreset.Success);
        HapticPlayback.Play(new HapticEffectPreset(HapticPreset.HeavyImpact), 0.5f);
        HapticPlayback.Play(new HapticEffectPreset(HapticPreset.HeavyImpact, IsEnabled: false), 0.5f);
        HapticPlayback.Play(null, 1f);
    }
}
