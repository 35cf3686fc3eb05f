namespace Skyline.Ai.Brains;

/// <summary>The brain configurations used unless a phase brings its own.</summary>
public interface IBotsConfig
{
    /// <summary>Nothing reads it.</summary>
    IReadOnlyList<string> GroupNames { get; }

    BrainConfig PlayerTargetBrainConfig { get; }

    BrainConfig NeutralTargetBrainConfig { get; }
}
