using Skyline.Engine.Running;

namespace Skyline.Utilities.Haptics;

/// <summary>Lets the player feel what happens, where the device can vibrate and the player wants it.</summary>
public static class HapticPlayback
{
    private const string Preference = "Vibro";

    /// <summary>None on a device that can't vibrate: all vibrations are then left out.</summary>
    public static IVibrator? Vibrator { get; set; }

    /// <summary>The player's own switch, on until it is switched off.</summary>
    public static bool Enabled
    {
        get => Runtime.Current.Preferences.GetBool(Preference, fallback: true);
        set => Runtime.Current.Preferences.Set(Preference, value);
    }

    public static void Play(VibrateType type) => Vibrate(
        type switch
        {
            VibrateType.Default => 250,
            VibrateType.Peek => 10,
            VibrateType.Pop => 20,
            VibrateType.Cancelled => 100,
            VibrateType.TryAgain => 200,
            VibrateType.Failed => 300,
            _ => 0,
        },
        amplitude: 1f);

    public static void Play(HapticPreset presetType, float amplitude = 1f) => Vibrate(
        presetType switch
        {
            HapticPreset.Selection => 10,
            HapticPreset.Success => 60,
            HapticPreset.Warning => 90,
            HapticPreset.Failure => 140,
            HapticPreset.LightImpact => 15,
            HapticPreset.MediumImpact => 30,
            HapticPreset.HeavyImpact => 50,
            HapticPreset.RigidImpact => 20,
            HapticPreset.SoftImpact => 40,
            _ => 0,
        },
        amplitude);

    public static void Play(HapticEffectPreset? effectPreset, float amplitude)
    {
        if (effectPreset is { IsEnabled: true })
        {
            Play(effectPreset.HapticPreset, amplitude);
        }
    }

    private static void Vibrate(int milliseconds, float amplitude)
    {
        if (milliseconds > 0 && Enabled)
        {
            Vibrator?.Vibrate(milliseconds, amplitude);
        }
    }
}
