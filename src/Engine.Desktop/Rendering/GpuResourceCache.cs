using System.Runtime.CompilerServices;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>GPU resources by their CPU-side original: created on first use, released when the original is collected.</summary>
/// <param name="make">Creates the resource.</param>
/// <param name="tryGiveUp">Gives up a resource whose original still exists; false if it is needed.</param>
internal sealed class GpuResourceCache<TOriginal, TCopy>(Func<TOriginal, TCopy> make, Func<TOriginal, TCopy, bool>? tryGiveUp = null)
    : IDisposable
    where TOriginal : class
    where TCopy : class, IDisposable
{
    private const int ChecksPerFrame = 8;

    private readonly ConditionalWeakTable<TOriginal, TCopy> _resources = [];
    private readonly List<(WeakReference<TOriginal> Original, TCopy Copy)> _all = [];
    private int _next;

    public TCopy this[TOriginal original]
    {
        get
        {
            if (!_resources.TryGetValue(original, out var copy))
            {
                copy = make(original);
                _resources.Add(original, copy);
                _all.Add((new WeakReference<TOriginal>(original), copy));
            }

            return copy;
        }
    }

    public bool TryGet(TOriginal original, out TCopy copy) => _resources.TryGetValue(original, out copy!);

    /// <summary>Checks a few entries each frame and releases those that are no longer needed.</summary>
    public void ReleaseUnused()
    {
        for (var i = 0; i < ChecksPerFrame && _all.Count > 0; i++)
        {
            _next = (_next + 1) % _all.Count;
            var copy = _all[_next].Copy;
            if (!_all[_next].Original.TryGetTarget(out var original) || (tryGiveUp?.Invoke(original, copy) ?? false))
            {
                if (original is not null)
                {
                    _resources.Remove(original);
                }

                copy.Dispose();
                _all[_next] = _all[^1];
                _all.RemoveAt(_all.Count - 1);
            }
        }
    }

    public void Dispose()
    {
        foreach (var (_, copy) in _all)
        {
            copy.Dispose();
        }
    }
}
