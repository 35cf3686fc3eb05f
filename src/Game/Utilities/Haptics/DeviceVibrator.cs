namespace Skyline.Utilities.Haptics;

/// <summary>Plain full-strength vibrations that ignore the player's haptics setting.</summary>
public static class DeviceVibrator
{
    internal const int Once = -1;
    internal const float UsualFrequency = 0.5f;

    /// <summary>Null on a device that can't vibrate, as on all computers so far.</summary>
    public static IVibrator? Vibrator { get; set; }

    public static void Play(VibrateType type) => Vibrate(type switch
    {
        VibrateType.Default => 250,
        VibrateType.Peek => 10,
        VibrateType.Pop => 20,
        VibrateType.Cancelled => 100,
        VibrateType.TryAgain => 200,
        VibrateType.Failed => 300,
        _ => 0,
    });

    public static void Vibrate() => Play(VibrateType.Default);

    public static void Vibrate(long milliseconds)
    {
        if (milliseconds > 0)
        {
            Vibrate([0, milliseconds], Once);
        }
    }

    /// <inheritdoc cref="IVibrator.Vibrate"/>
    public static void Vibrate(ReadOnlySpan<long> pattern, int repeat) => Vibrator?.Vibrate(pattern, repeat, 1f, UsualFrequency);

    public static void Cancel() => Vibrator?.Cancel();
}
