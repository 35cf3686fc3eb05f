using Skyline.Units;

namespace Skyline.Skills.Graph;

/// <summary>Keeps the copies of each graph, by the graph itself and not by its name, and reuses those that are free.</summary>
public sealed class SkillContextPool : ISkillContextPool
{
    private readonly Dictionary<SkillContext, List<CacheValue>> _cache = [];

    public ISkillContext Rent(IUnit unit, SkillContext prototype)
    {
        if (!_cache.TryGetValue(prototype, out var copies))
        {
            _cache.Add(prototype, copies = []);
        }

        if ((copies.Find(copy => copy.Owner == unit) ?? copies.Find(copy => !copy.IsRented)) is not { } rented)
        {
            copies.Add(rented = new CacheValue(prototype));
        }

        rented.HandTo(unit);
        return rented.Context;
    }

    public void Release(IUnit unit)
    {
        foreach (var copy in _cache.Values.SelectMany(copies => copies).Where(copy => copy.Owner == unit))
        {
            copy.HandTo(null);
        }
    }

    private sealed class CacheValue(SkillContext prototype)
    {
        private Dictionary<string, object?> InitValues { get; } = prototype.Variables.ToDictionary(v => v.Name, v => v.GetValue());

        public SkillContext Context { get; } = prototype.Copy();

        public IUnit? Owner { get; private set; }

        /// <summary>A unit that was destroyed without a release holds nothing.</summary>
        public bool IsRented => Owner is { IsExist: true };

        public void HandTo(IUnit? unit)
        {
            // A walk that went on would find its variables empty.
            Context.Halt();
            Owner = unit;
            foreach (var variable in Context.Variables)
            {
                variable.SetValue(InitValues[variable.Name]);
            }
        }
    }
}
