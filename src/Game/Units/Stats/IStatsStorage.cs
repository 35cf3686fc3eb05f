namespace Skyline.Units.Stats;

/// <summary>Read access to stats.</summary>
public interface IStatsStorage
{
    /// <summary>A changeable stat with all modifiers; 0 if missing.</summary>
    float GetStat(string statName);

    /// <summary>A stat that is fixed for the kind of unit; 0 if missing.</summary>
    float GetStaticStat(string statName);
}
