namespace Skyline.Utilities.Haptics;

/// <summary>The vibration that belongs to a hit or to a moment of an animation; of its two forms the main one is played.</summary>
public sealed record HapticEffectPreset(
    HapticEffectPlatformPreset MainPreset, HapticEffectPlatformPreset? OtherPreset = null, bool IsEnabled = true)
{
    public HapticEffectPreset(HapticPreset preset) : this(new HapticEffectPlatformPreset(preset))
    {
    }
}
