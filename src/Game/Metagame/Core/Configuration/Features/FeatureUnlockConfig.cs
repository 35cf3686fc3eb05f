using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>The announcement of one feature.</summary>
public sealed class FeatureUnlockConfig : IFeatureUnlockInfo
{
    public FeatureName FeatureName { get; set; }

    public SpriteAssetId? BodyIcon { get; set; }

    public LocalizationId? LocalizedHeaderTextKey { get; set; }

    public LocalizationId? LocalizedBodyTextKey { get; set; }

    public LocalizationId? LocalizedBottomTextKey { get; set; }
}

/// <summary>All announcements, one a feature.</summary>
public sealed class FeatureUnlockSetConfig : ConfigurationAssetList<FeatureUnlockConfig>;
