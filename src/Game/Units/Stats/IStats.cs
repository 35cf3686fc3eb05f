using Skyline.Metagame.Core.Info;

namespace Skyline.Units.Stats;

/// <summary>A set of named stats.</summary>
public interface IStats
{
    /// <summary>Adds a stat, or replaces the one of the same name.</summary>
    void AddStat(Stat stat);

    float GetStat(string name);
}
