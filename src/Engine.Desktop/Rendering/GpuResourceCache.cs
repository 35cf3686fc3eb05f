using System.Runtime.CompilerServices;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>GPU resources by their CPU-side original: created on first use, released when the original is collected.</summary>
internal sealed class GpuResourceCache<TOriginal, TCopy>(Func<TOriginal, TCopy> make) : IDisposable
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

    /// <summary>Checks a few entries each frame and releases those whose original is gone.</summary>
    public void ReleaseUnused()
    {
        for (var i = 0; i < ChecksPerFrame && _all.Count > 0; i++)
        {
            _next = (_next + 1) % _all.Count;
            if (!_all[_next].Original.TryGetTarget(out _))
            {
                _all[_next].Copy.Dispose();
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
