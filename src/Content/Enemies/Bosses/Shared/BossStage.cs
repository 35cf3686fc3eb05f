using Skyline.Ai.Series;
using Skyline.Skills.Framework;

namespace Skyline.Content.Enemies.Bosses.Shared;

/// <summary>What a boss adds to his moves in one third of his health. He opens the stage with the first of them.</summary>
public sealed record BossStage(params SkillsSeriesConfig[] Series)
{
    /// <summary>The passive skills and counters of this stage alone.</summary>
    public SkillsList Defence { get; init; } = new();

    /// <summary>Whether he stands and walks as in <see cref="BossDefinition.WithFury"/>.</summary>
    public bool IsFurious { get; init; }
}
