namespace Skyline.Metagame.Core.Configuration.Features;

/// <inheritdoc cref="IHeroSenseConfiguration"/>
public sealed class HeroSenseConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IHeroSenseConfiguration
{
    public bool IsVibrationEnabled => Config.HeroSenseConfig.IsVibrationEnabled;

    public int HapticPresetType => Config.HeroSenseConfig.HapticPresetType;
}
