namespace Skyline.Ai.Brains;

/// <inheritdoc cref="IBotsConfig"/>
public sealed class BotsConfig : IBotsConfig
{
    /// <summary>Nothing reads it.</summary>
    public IReadOnlyList<string> GroupNames { get; init; } = [];

    public required BrainConfig PlayerTargetBrainConfig { get; init; }

    public required BrainConfig NeutralTargetBrainConfig { get; init; }
}
