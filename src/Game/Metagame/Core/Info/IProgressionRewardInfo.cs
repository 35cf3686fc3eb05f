using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Info;

/// <summary>The rewards that one level of a progression is configured with.</summary>
public interface IProgressionRewardInfo
{
    int Level { get; }

    LocalizationId? LocalizedMainRewardLabelKey { get; }

    ContentItem? MainRewardContent { get; }

    LocalizationId? LocalizedAlternateRewardLabelKey { get; }

    /// <summary>Given in place of the main reward when the player already owns that.</summary>
    ContentItem? AlternateRewardContent { get; }

    bool IsHighlighted { get; }

    /// <summary>Whether the reward is claimed by watching an advertisement.</summary>
    bool IsAdWatch { get; }

    float RewardItemIconScale { get; }
}
