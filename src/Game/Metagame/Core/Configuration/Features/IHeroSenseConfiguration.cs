namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Reads the haptics of the hero-sense button.</summary>
public interface IHeroSenseConfiguration
{
    bool IsVibrationEnabled { get; }

    int HapticPresetType { get; }
}
