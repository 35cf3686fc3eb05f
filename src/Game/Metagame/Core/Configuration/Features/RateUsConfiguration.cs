namespace Skyline.Metagame.Core.Configuration.Features;

/// <inheritdoc cref="IRateUsConfiguration"/>
public sealed class RateUsConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IRateUsConfiguration
{
    public bool ShowOncePerSession => Config.RateUs.ShowOncePerSession;

    public bool DoNotBlockAds => Config.RateUs.DoNotBlockAds;

    public bool ShouldShowAfterLevel(int level) => Config.RateUs.Levels.Contains(level);
}
