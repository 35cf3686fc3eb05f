namespace Skyline.Metagame.Core.Configuration.Advertising;

/// <inheritdoc cref="ISkillScreenAdsConfiguration"/>
public sealed class SkillScreenAdsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), ISkillScreenAdsConfiguration
{
    public int CooldownMinutes => Config.SkillScreenAds.CooldownMinutes;
}
