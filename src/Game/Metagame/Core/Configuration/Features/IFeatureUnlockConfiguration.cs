namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>Reads the announcements of unlocked features.</summary>
public interface IFeatureUnlockConfiguration
{
    IFeatureUnlockInfo GetFeatureUnlockInfo(FeatureName featureName);
}
