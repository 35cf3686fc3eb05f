namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Haptics of the hero-sense button.</summary>
public sealed class HeroSenseConfig
{
    public bool IsVibrationEnabled { get; set; }

    /// <summary>The number of a haptic pattern; -1 is none.</summary>
    public int HapticPresetType { get; set; } = 1;
}
