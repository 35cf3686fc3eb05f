using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Features;

/// <summary>What the screen says that announces an unlocked feature.</summary>
public interface IFeatureUnlockInfo
{
    SpriteAssetId? BodyIcon { get; }

    LocalizationId? LocalizedHeaderTextKey { get; }

    LocalizationId? LocalizedBodyTextKey { get; }

    LocalizationId? LocalizedBottomTextKey { get; }
}
