namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Reads what the hero-sense button feels like.</summary>
public interface IHeroSenseConfiguration
{
    bool IsVibrationEnabled { get; }

    int HapticPresetType { get; }
}
