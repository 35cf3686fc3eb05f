namespace Skyline.Ai.Series;

/// <summary>A unit's attack series: its steps in order.</summary>
public interface ISkillsSeries : IReadOnlyList<ISkillsSeriesStep>
{
    bool IsAvailable { get; }

    /// <summary>The damage that the whole series is worth.</summary>
    float AttackImpact { get; }

    float AttackTime { get; }
}
