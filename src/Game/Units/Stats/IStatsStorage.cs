namespace Skyline.Units.Stats;

/// <summary>The reading side of whoever owns stats.</summary>
public interface IStatsStorage
{
    /// <summary>A number that changes in play, with all bonuses; 0 where there is none.</summary>
    float GetStat(string statName);

    /// <summary>A number that is fixed for the kind of unit; 0 where there is none.</summary>
    float GetStaticStat(string statName);
}
