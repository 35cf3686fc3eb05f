namespace Skyline.Utilities.Haptics;

/// <summary>The vibration that belongs to a hit or to a moment of an animation.</summary>
public sealed record HapticEffectPreset(HapticPreset HapticPreset, bool IsEnabled = true);
