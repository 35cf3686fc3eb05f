namespace Skyline.Metagame.Core.Configuration.Features;

/// <inheritdoc cref="IFeatureUnlockConfiguration"/>
public sealed class FeatureUnlockConfiguration(IGameConfigProvider gameConfigProvider)
    : ConfigurationView(gameConfigProvider), IFeatureUnlockConfiguration
{
    public IFeatureUnlockInfo GetFeatureUnlockInfo(FeatureName featureName) => Config.GetFeatureUnlockConfig(featureName);
}
