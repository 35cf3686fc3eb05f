/*
 * Checks how a reward is assembled from its level's main and alternate parts, and that level info
 * behaves as a value. RewardInfo supplies fixed main parts and takes the alternate ones from each
 * row, so a row shows which side won for the label and which for the content.
 */
using Skyline.Metagame.Core.Contents;
using Skyline.Metagame.Core.Identifiers;
using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Core.Resources;

namespace Skyline.Tests.Metagame.Core;

public class InfoTests
{
    /// <summary>
    /// Main and Alternate must stay above Rewards, whose initialiser reads them. They are compared
    /// by reference, so each has to remain a single instance.
    /// </summary>
    private static readonly ContentItem Main = new(new ResourceContent(new Cash(1)), Rarity.Common);
    private static readonly ContentItem Alternate = new(new ResourceContent(new Cash(2)), Rarity.Common);

    /// <summary>
    /// Without the alternate flag, both alternates are ignored. With it, each part falls back by
    /// itself: an item read from {} has no content and gives way to Main while the label stays
    /// "other", and a null label gives way to "main" while the content stays Alternate.
    /// </summary>
    public static readonly TheoryData<bool, string?, ContentItem?, string, ContentItem> Rewards = new()
    {
        { false, "other", Alternate, "main", Main },
        { true, "other", Alternate, "other", Alternate },
        { true, "other", Json.Read<ContentItem>("{}"), "other", Main },
        { true, null, Alternate, "main", Alternate },
    };

    [Theory]
    [MemberData(nameof(Rewards), DisableDiscoveryEnumeration = true)]
    public void A_reward_takes_label_and_content_independently(
        bool useAlternate, string? alternateLabel, ContentItem? alternate, string expectedLabel, ContentItem expected)
    {
        // A null label still becomes an identifier object, so the fallback has to look at its text
        // and not only for a null reference.
        var info = new RewardInfo(new LocalizationId(alternateLabel), alternate);

        var reward = ProgressionReward.FromInfo("Business", info, useAlternate);

        Assert.Equal(("Business", 3, expectedLabel), (reward.ProgressionId, reward.Level, reward.LocalizedRewardLabelKey!));
        // The reward hands on the very item from the info, not a copy.
        Assert.Same(expected, reward.RewardContent);
        Assert.True(reward.IsHighlighted);
    }

    [Fact]
    public void A_level_is_compared_and_shown_by_its_values()
    {
        var level = new ProgressionLevelInfo(2, 10, 50, false);

        Assert.Equal(level, new ProgressionLevelInfo(2, 10, 50, false));
        Assert.NotEqual(level, level with { IsMaxLevel = true });
        Assert.Equal(
            "ProgressionLevelInfo { Level = 2, ExperienceInLevel = 10, ExperienceForNextLevel = 50, IsMaxLevel = False }",
            level.ToString());
    }

    /// <summary>
    /// The two positional parameters implement the interface's alternate members. Level 3 and the
    /// highlight are fixed so that the test can see them carried over.
    /// </summary>
    private sealed record RewardInfo(LocalizationId? LocalizedAlternateRewardLabelKey, ContentItem? AlternateRewardContent)
        : IProgressionRewardInfo
    {
        public int Level => 3;

        public LocalizationId LocalizedMainRewardLabelKey => new("main");

        public ContentItem MainRewardContent => Main;

        public bool IsHighlighted => true;

        public bool IsAdWatch => false;

        public float RewardItemIconScale => 1;
    }
}
