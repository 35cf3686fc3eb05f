/*
 * Keeps scene objects in an array where each object records its own slot and rank, so removal
 * needs no search. Remove only empties a slot; Compact closes the gaps later, when Count, the
 * indexer, IndexOf or Move needs true positions or when Add runs out of room. Closing gaps raises
 * a counter, which tells a running enumerator that slots have shifted and that it must find its
 * place again by rank. This works only while ranks increase from slot to slot, which Add and Move
 * both preserve.
 */
using System.Collections;

namespace Skyline.Engine.Scenes;

/// <summary>
/// An ordered list of scene objects that may change during enumeration: an enumerator skips removed objects and does not visit added ones.
/// </summary>
public sealed class SceneObjectList : IReadOnlyList<SceneObject>
{
    // Removal leaves a gap that is compacted on the next indexed access, so bulk removal is cheap. Ranks increase along the list, which
    // lets an enumerator resume after compaction.
    private SceneObject?[] _slots = [];
    private int _used;
    /// <summary>
    /// The lowest emptied slot, or int.MaxValue while there is no gap.
    /// </summary>
    private int _firstGap = int.MaxValue;
    /// <summary>
    /// Not lowered by removal, so a new object outranks all others; an enumerator notes it at its
    /// start to recognise later additions.
    /// </summary>
    private long _lastRank;
    private int _compactions;

    internal SceneObjectList()
    {
    }

    public int Count
    {
        get
        {
            Compact();
            return _used;
        }
    }

    public SceneObject this[int index]
    {
        get
        {
            // The cast turns a negative index into a huge one, so one check covers both ends.
            // Reading Count also compacts, so the slot read next is not a gap.
            ArgumentOutOfRangeException.ThrowIfGreaterThanOrEqual((uint)index, (uint)Count, nameof(index));
            return _slots[index]!;
        }
    }

    public Enumerator GetEnumerator() => new(this);

    IEnumerator<SceneObject> IEnumerable<SceneObject>.GetEnumerator() => GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Add(SceneObject item)
    {
        if (_used == _slots.Length)
        {
            Compact();
            // Grows only if much is left after closing the gaps: of 8 slots with 3 still in use
            // the array stays, with 6 in use it becomes 12.
            if (_used >= _slots.Length / 2)
            {
                Array.Resize(ref _slots, Math.Max(4, _used * 2));
            }
        }

        item.Slot = _used;
        item.Rank = ++_lastRank;
        _slots[_used++] = item;
    }

    internal void Remove(SceneObject item)
    {
        _slots[item.Slot] = null;
        _firstGap = Math.Min(_firstGap, item.Slot);
    }

    internal int IndexOf(SceneObject item)
    {
        Compact();
        return item.Slot;
    }

    internal void Move(SceneObject item, int index)
    {
        // Reading Count compacts first, so item.Slot is current and the loop meets no empty
        // neighbour.
        var target = Math.Clamp(index, 0, Count - 1);
        var step = Math.Sign(target - item.Slot);
        while (item.Slot != target)
        {
            // Swapping ranks along with slots keeps them increasing: moving A to index 2 in A, B,
            // C gives B, C, A, still ranked 1, 2, 3.
            var neighbour = _slots[item.Slot + step]!;
            _slots[item.Slot] = neighbour;
            _slots[neighbour.Slot] = item;
            (item.Slot, neighbour.Slot) = (neighbour.Slot, item.Slot);
            (item.Rank, neighbour.Rank) = (neighbour.Rank, item.Rank);
        }
    }

    private void Compact()
    {
        if (_firstGap >= _used)
        {
            return;
        }

        var kept = _firstGap;
        for (var i = _firstGap; i < _used; i++)
        {
            if (_slots[i] is { } item)
            {
                item.Slot = kept;
                _slots[kept++] = item;
            }
        }

        Array.Clear(_slots, kept, _used - kept);
        _used = kept;
        _firstGap = int.MaxValue;
        _compactions++;
    }

    /// <summary>The index at which an enumerator resumes after compaction.</summary>
    private int FirstAfter(long rank, int index)
    {
        // Compaction only shifts objects forward, so the search goes backwards. With ranks 1 to 5,
        // rank 3 just visited and rank 1 removed, index 3 steps back to 2, where rank 4 now
        // stands.
        index = Math.Min(index, _used);
        while (index > 0 && (_slots[index - 1] is not { } before || before.Rank > rank))
        {
            index--;
        }

        return index;
    }

    /// <summary>An enumerator that tolerates changes to the list.</summary>
    public struct Enumerator : IEnumerator<SceneObject>
    {
        private readonly SceneObjectList _list;
        private readonly long _lastRank;
        private long _rank;
        private int _next;
        private int _closings;

        internal Enumerator(SceneObjectList list)
        {
            _list = list;
            _lastRank = list._lastRank;
            _closings = list._compactions;
            Current = null!;
        }

        public SceneObject Current { get; private set; }

        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            if (_closings != _list._compactions)
            {
                _closings = _list._compactions;
                _next = _list.FirstAfter(_rank, _next);
            }

            while (_next < _list._used)
            {
                if (_list._slots[_next++] is { } item)
                {
                    _rank = item.Rank;
                    Current = item;
                    // Ranks increase, so the first object added after the start means that no
                    // older one follows.
                    return item.Rank <= _lastRank;
                }
            }

            return false;
        }

        void IEnumerator.Reset() => throw new NotSupportedException();

        public readonly void Dispose()
        {
        }
    }
}
