namespace Skyline.Units.Stats;

/// <summary>The numbers of one skill.</summary>
public interface ISkillStats : IStatsStorage, IStatsStorageOperations
{
    /// <summary>With the names that a bonus touched.</summary>
    event Action<string[]>? StatsChanged;
}
