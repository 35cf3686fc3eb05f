using System.Runtime.CompilerServices;
using Skyline.Engine.Core.Time;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>
/// GPU resources by their CPU-side original: created on first use, released when the original is collected or nothing has used the resource
/// for long.
/// </summary>
/// <param name="make">Creates the resource.</param>
/// <param name="clock">Without one, a resource stays as long as its original.</param>
/// <param name="longestRest">Seconds without use after which it is released.</param>
/// <param name="tryGiveUp">Called before; false if it can't be created again.</param>
internal sealed class GpuResourceCache<TOriginal, TCopy>(
    Func<TOriginal, TCopy> make, Clock? clock = null, double longestRest = 0d, Predicate<TOriginal>? tryGiveUp = null)
    : IDisposable
    where TOriginal : class
    where TCopy : class, IDisposable
{
    private const int ChecksPerFrame = 8;

    private readonly ConditionalWeakTable<TOriginal, Entry> _resources = [];
    private readonly List<Entry> _all = [];
    private int _next;

    private sealed record Entry(WeakReference<TOriginal> Original, TCopy Copy)
    {
        public double LastUse { get; set; }
    }

    public TCopy this[TOriginal original]
    {
        get
        {
            if (!_resources.TryGetValue(original, out var entry))
            {
                entry = new Entry(new WeakReference<TOriginal>(original), make(original));
                _resources.Add(original, entry);
                _all.Add(entry);
            }

            entry.LastUse = clock?.UnscaledTime ?? 0d;
            return entry.Copy;
        }
    }

    public bool TryGet(TOriginal original, out TCopy copy)
    {
        var isFound = _resources.TryGetValue(original, out var entry);
        copy = entry?.Copy!;
        return isFound;
    }

    /// <summary>Checks a few entries each frame and releases those that are no longer needed.</summary>
    public void ReleaseUnused()
    {
        for (var i = 0; i < ChecksPerFrame && _all.Count > 0; i++)
        {
            _next = (_next + 1) % _all.Count;
            var entry = _all[_next];
            if (!entry.Original.TryGetTarget(out var original) || IsGivenUp(original, entry))
            {
                if (original is not null)
                {
                    _resources.Remove(original);
                }

                entry.Copy.Dispose();
                _all[_next] = _all[^1];
                _all.RemoveAt(_all.Count - 1);
            }
        }
    }

    public void Dispose()
    {
        foreach (var entry in _all)
        {
            entry.Copy.Dispose();
        }
    }

    private bool IsGivenUp(TOriginal original, Entry entry) =>
        clock is not null && clock.UnscaledTime - entry.LastUse > longestRest && (tryGiveUp?.Invoke(original) ?? true);
}
