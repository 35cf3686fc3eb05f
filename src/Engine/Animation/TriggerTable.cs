namespace Skyline.Engine.Animation;

/// <summary>Durations and hit times of all trigger variants, read from their clips.</summary>
public sealed class TriggerTable
{
    private readonly Dictionary<(string, int), TriggerTiming> _timings = [];

    /// <param name="sets">Sets that share a variant must agree on its timing.</param>
    /// <param name="hitEvents">Events that mark a hit; the first in a clip counts.</param>
    public TriggerTable(IEnumerable<AnimationSet> sets, params string[] hitEvents)
    {
        foreach (var set in sets)
        {
            foreach (var (trigger, variant, action) in set.Actions)
            {
                Add(set, Measure(trigger, variant, action, hitEvents));
            }
        }
    }

    public IEnumerable<TriggerTiming> Timings => _timings.Values;

    public TriggerTiming? Find(string trigger, int variant) =>
        _timings.TryGetValue((trigger, variant), out var timing) ? timing : null;

    private static TriggerTiming Measure(string trigger, int variant, AnimatorAction? action, string[] hitEvents)
    {
        if (action is null)
        {
            return new TriggerTiming(trigger, variant, 0f, 0f);
        }

        var hit = action.Motion.Clips[0].FindEventTime(hitEvents) / action.Speed;
        return new TriggerTiming(trigger, variant, action.Length, hit ?? action.Length);
    }

    private void Add(AnimationSet set, TriggerTiming timing)
    {
        var key = (timing.Trigger, timing.Variant);
        if (_timings.TryGetValue(key, out var known) && known != timing)
        {
            throw new ArgumentException(
                $"'{timing.Trigger}' {timing.Variant} lasts {timing.Length} s in the set '{set.Name}' and {known.Length} s in another.");
        }

        _timings[key] = timing;
    }
}
