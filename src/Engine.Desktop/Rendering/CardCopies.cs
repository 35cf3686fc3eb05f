using System.Runtime.CompilerServices;

namespace Skyline.Engine.Desktop.Rendering;

/// <summary>Copies on the graphics card, each made when first asked for and kept as long as its original lives in memory.</summary>
internal sealed class CardCopies<TOriginal, TCopy>(Func<TOriginal, TCopy> make) : IDisposable
    where TOriginal : class
    where TCopy : class, IDisposable
{
    private const int LooksPerFrame = 8;

    private readonly ConditionalWeakTable<TOriginal, TCopy> _copies = [];
    private readonly List<(WeakReference<TOriginal> Original, TCopy Copy)> _all = [];
    private int _next;

    public TCopy this[TOriginal original]
    {
        get
        {
            if (!_copies.TryGetValue(original, out var copy))
            {
                copy = make(original);
                _copies.Add(original, copy);
                _all.Add((new WeakReference<TOriginal>(original), copy));
            }

            return copy;
        }
    }

    public bool TryGet(TOriginal original, out TCopy copy) => _copies.TryGetValue(original, out copy!);

    /// <summary>Looks at a few copies each frame, and lets go of those whose originals are gone.</summary>
    public void Tidy()
    {
        for (var i = 0; i < LooksPerFrame && _all.Count > 0; i++)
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
