using Skyline.Engine.Core;

namespace Skyline.Utilities.Haptics;

/// <summary>Plays haptic effects if the device supports them and the player has them enabled.</summary>
public static class HapticPlayback
{
    private const string Preference = "Vibro";
    private const long EmphasisMilliseconds = 25;

    /// <summary>The player's setting; on by default.</summary>
    public static bool Enabled
    {
        get => Runtime.Current.Preferences.GetBool(Preference, fallback: true);
        set => Runtime.Current.Preferences.Set(Preference, value);
    }

    /// <summary>Plays every effect as one sharp tap.</summary>
    public static bool PlayEmphasis { get; set; }

    /// <summary>Plays every effect as an even buzz of <see cref="ConstantDuration"/> seconds.</summary>
    public static bool PlayConstant { get; set; }

    public static float ConstantDuration { get; set; }

    /// <summary>Added to the frequency of every effect.</summary>
    public static float FrequencyShift { get; set; }

    public static void Play(VibrateType type)
    {
        if (Enabled)
        {
            DeviceVibrator.Play(type);
        }
    }

    public static void Play(HapticPreset presetType)
    {
        if (Enabled)
        {
            DeviceVibrator.Vibrate(Milliseconds(presetType));
        }
    }

    public static void Play(HapticEffectPreset? effectPreset, float amplitude)
    {
        if (effectPreset is not { IsEnabled: true, MainPreset: { IsEnabled: true } preset } || !Enabled)
        {
            return;
        }

        ReadOnlySpan<long> pattern = PlayEmphasis ? [0, EmphasisMilliseconds]
            : PlayConstant ? [0, (long)(ConstantDuration * 1000f)]
            : preset.HapticClip is { } clip ? clip.Pattern.AsSpan()
            : [0, Milliseconds(preset.HapticPreset)];
        var frequency = (PlayEmphasis || PlayConstant ? 1f : DeviceVibrator.UsualFrequency) + FrequencyShift;
        DeviceVibrator.Vibrator?.Vibrate(pattern, DeviceVibrator.Once, amplitude, Math.Clamp(frequency, 0f, 1f));
    }

    private static long Milliseconds(HapticPreset preset) => preset switch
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
    };
}
