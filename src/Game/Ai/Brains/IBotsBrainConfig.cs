using Skyline.Ai.Groups;

namespace Skyline.Ai.Brains;

/// <summary>How enemies share their attacks on one target.</summary>
public interface IBotsBrainConfig
{
    /// <summary>Tokens per target, over all groups.</summary>
    int TokensLimit { get; }

    /// <summary>A group that is missing here never attacks.</summary>
    IReadOnlyList<IBotGroupConfig> GroupConfigs { get; }

    /// <summary>A group that no sequence names never attacks.</summary>
    IBotGroupPriorityConfig Priority { get; }
}
