/*
 * Hands reads of changeable stats, modifier changes and event subscriptions to one ChangeableStats
 * over a collection that starts empty. A static read throws instead of returning 0, so code that
 * holds only an IStatsStorage must know that it isn't a skill's.
 */
namespace Skyline.Units.Stats;

/// <inheritdoc cref="ISkillStats"/>
public sealed class SkillStatsStorage : ISkillStats
{
    private readonly ChangeableStats _stats = new(new DecoratedStatsCollection(new StatsCollection()));

    public event Action<string[]>? StatsChanged
    {
        add => _stats.Changed += value;
        remove => _stats.Changed -= value;
    }

    public float GetStat(string statName) => _stats.GetStat(statName);

    public float GetStaticStat(string statName) => throw new NotImplementedException("A skill has no static stats.");

    public void RemoveModificator(UpdateStatsDecorator decorator) => _stats.Remove(decorator);

    public void AddFirstModificator(UpdateStatsDecorator decorator) => _stats.AddFirst(decorator);

    public void AddLastModificator(UpdateStatsDecorator decorator) => _stats.AddLast(decorator);
}
