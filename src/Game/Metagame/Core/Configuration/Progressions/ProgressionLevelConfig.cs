using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;

namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>One level of a progression and its reward.</summary>
public sealed class ProgressionLevelConfig : IProgressionRewardInfo
{
    public int Level { get; set; }

    /// <summary>All the experience that the level takes, counted from nothing.</summary>
    public int ExperienceRequired { get; set; }

    public LocalizationId? LocalizedMainRewardLabelKey { get; set; }

    public ContentItem? MainRewardContent { get; set; }

    public LocalizationId? LocalizedAlternateRewardLabelKey { get; set; }

    public ContentItem? AlternateRewardContent { get; set; }

    public bool IsHighlighted { get; set; }

    public bool IsAdWatch { get; set; }

    public float RewardItemIconScale { get; set; }
}
