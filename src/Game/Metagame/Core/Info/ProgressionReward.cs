/*
 * Turns the configured rewards of a progression level into the single reward that is displayed and
 * claimed. FromInfo picks between the main and the alternate variant and copies the remaining
 * settings unchanged.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Info;

/// <summary>One reward of a progression level, as it is shown and claimed.</summary>
public sealed class ProgressionReward
{
    public string? ProgressionId { get; set; }

    public int Level { get; set; }

    public LocalizationId? LocalizedRewardLabelKey { get; set; }

    public ContentItem? RewardContent { get; set; }

    /// <summary>Whether the reward is claimed by watching an advertisement.</summary>
    public bool IsAdWatch { get; set; }

    public float RewardItemIconScale { get; set; }

    public bool IsHighlighted { get; set; }

    public static ProgressionReward FromInfo(string progressionId, IProgressionRewardInfo rewardInfo, bool useAlternateReward)
    {
        // The comparison is TextId's operator, so a key whose text is null counts as missing,
        // while an empty text counts as present.
        var hasAlternateLabel = useAlternateReward && rewardInfo.LocalizedAlternateRewardLabelKey != null;
        // Decided apart from the label: with an alternate label but no alternate content, the
        // result pairs the alternate label with the main content. An alternate item whose own
        // Content is null counts as absent.
        var hasAlternateContent = useAlternateReward && rewardInfo.AlternateRewardContent?.Content is not null;

        return new ProgressionReward
        {
            ProgressionId = progressionId,
            Level = rewardInfo.Level,
            LocalizedRewardLabelKey = hasAlternateLabel
                ? rewardInfo.LocalizedAlternateRewardLabelKey
                : rewardInfo.LocalizedMainRewardLabelKey,
            RewardContent = hasAlternateContent ? rewardInfo.AlternateRewardContent : rewardInfo.MainRewardContent,
            IsAdWatch = rewardInfo.IsAdWatch,
            RewardItemIconScale = rewardInfo.RewardItemIconScale,
            IsHighlighted = rewardInfo.IsHighlighted,
        };
    }
}
