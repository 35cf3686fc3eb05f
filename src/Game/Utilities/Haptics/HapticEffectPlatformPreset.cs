namespace Skyline.Utilities.Haptics;

/// <summary>A vibration on one kind of device: its clip, or the preset where it has none.</summary>
public sealed record HapticEffectPlatformPreset(HapticPreset HapticPreset, HapticClip? HapticClip = null, bool IsEnabled = true);
