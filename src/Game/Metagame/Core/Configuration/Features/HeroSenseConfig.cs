namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>What the hero-sense button feels like.</summary>
public sealed class HeroSenseConfig
{
    public bool IsVibrationEnabled { get; set; }

    /// <summary>The number of a haptic pattern; -1 is none.</summary>
    public int HapticPresetType { get; set; } = 1;
}
