namespace Skyline.Engine.Animation;

/// <summary>The one list of how long all trigger variants last, read from the clips that they play.</summary>
public sealed class TriggerTable
{
    private readonly Dictionary<(string, int), TriggerTiming> _timings = [];

    /// <param name="sets">Sets may share a variant only if it lasts and strikes alike in all of them.</param>
    /// <param name="hitEvents">The clip events that mark a blow; the first one in a clip counts.</param>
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

        var hit = action.Motion.Clips[0].MomentOf(hitEvents) / action.Speed;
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
