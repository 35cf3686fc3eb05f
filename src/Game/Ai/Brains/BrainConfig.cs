using Skyline.Ai.Groups;

namespace Skyline.Ai.Brains;

/// <inheritdoc cref="IBotsBrainConfig"/>
public sealed class BrainConfig : IBotsBrainConfig
{
    public required int TokensLimit { get; init; }

    public required IReadOnlyList<IBotGroupConfig> GroupConfigs { get; init; }

    public required IBotGroupPriorityConfig Priority { get; init; }
}
