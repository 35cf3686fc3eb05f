namespace Skyline.Utilities.Haptics;

/// <summary>Single vibrations, from a light touch to a long buzz.</summary>
public enum VibrateType
{
    Default = 1,
    Peek = 2,
    Pop = 4,
    Cancelled = 8,
    TryAgain = 16,
    Failed = 32,
}
