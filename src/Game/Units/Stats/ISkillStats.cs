namespace Skyline.Units.Stats;

/// <summary>The stats of one skill.</summary>
public interface ISkillStats : IStatsStorage, IStatsStorageOperations
{
    /// <summary>Raised with the names of the affected stats.</summary>
    event Action<string[]>? StatsChanged;
}
