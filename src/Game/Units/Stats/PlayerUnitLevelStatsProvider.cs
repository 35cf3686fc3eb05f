using Skyline.Metagame.Core.Info;
using Skyline.Metagame.Features.Heroes;

namespace Skyline.Units.Stats;

/// <summary>The hero's stats at its current level.</summary>
public sealed class PlayerUnitLevelStatsProvider(Character character) : IUnitLevelStatsProvider
{
    public int GetLevel() => character.Level;

    public IReadOnlyList<Stat> GetStats() => character.Stats;
}
