using Skyline.Metagame.Core.Identifiers;

namespace Skyline.Metagame.Core.Configuration.Progressions;

/// <summary>The experience that each counted event gives.</summary>
public sealed class ProgressionCounterExperienceRewardConfig
{
    public required ProgressionCounterId ProgressionCounterId { get; set; }

    public int ExperienceReward { get; set; }
}
