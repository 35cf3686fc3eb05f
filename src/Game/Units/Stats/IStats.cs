using Skyline.Metagame.Core.Info;

namespace Skyline.Units.Stats;

/// <summary>Named numbers.</summary>
public interface IStats
{
    /// <summary>Adds a number, or replaces the one of the same name.</summary>
    void AddStat(Stat stat);

    float GetStat(string name);
}
