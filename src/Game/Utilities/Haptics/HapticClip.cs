namespace Skyline.Utilities.Haptics;

/// <summary>An authored vibration: milliseconds of rest and of vibration in turn, a rest first.</summary>
public sealed record HapticClip(params long[] Pattern);
