/*
 * Keeps the list of collider pairs that currently meet and reports each change to both objects.
 * Colliders marked dirty collect in _changed until Step, which ends pairs that no longer hold,
 * searches both trees for new ones, resets the dirty flags and then sends the queued callbacks.
 * Callbacks wait in _news until the pair lists are settled, so listeners never run in the middle
 * of a scan. Meet and Part keep _known, _pairs and each collider's PairCount in agreement.
 */
using Skyline.Engine.Scenes;

namespace Skyline.Engine.Physics;

/// <summary>
/// Tracks trigger overlaps and body contacts and notifies both objects when they change. Only colliders that changed since the last step
/// are tested, and static pairs never are.
/// </summary>
internal sealed class ContactTracker(ColliderTree solids, ColliderTree triggers)
{
    /// <summary>Resting bodies stay roughly this far apart.</summary>
    private const float ContactGap = 0.02f;

    private readonly record struct Pair(Collider A, Collider B)
    {
        public bool IsContact => !A.IsTrigger && !B.IsTrigger;
    }

    /// <summary>
    /// Holds the same pairs as _pairs: the set rejects duplicates quickly, while the list can be
    /// scanned and cut by index.
    /// </summary>
    private readonly HashSet<Pair> _known = [];
    private readonly List<Pair> _pairs = [];
    private readonly List<Collider> _changed = [];
    private readonly List<(Pair Pair, Callbacks Callback)> _news = [];

    /// <summary>The collider appeared, moved, or changed its shape or its layer since the last step.</summary>
    public void MarkDirty(Collider collider)
    {
        if (!collider.IsPairDirty)
        {
            collider.IsPairDirty = true;
            _changed.Add(collider);
        }
    }

    /// <summary>Re-evaluates all pairs of two layers.</summary>
    public void MarkLayersDirty(int a, int b)
    {
        foreach (var proxy in triggers.All)
        {
            var layer = ((ColliderProxy)proxy).Layer;
            if (layer == a || layer == b)
            {
                MarkDirty(((ColliderProxy)proxy).Collider);
            }
        }
    }

    /// <summary>Drops a removed collider's pairs without exit callbacks.</summary>
    public void Remove(Collider collider)
    {
        // Runs backwards because Part removes at the index, and stops as soon as the collider's
        // last pair is gone.
        for (var i = _pairs.Count - 1; i >= 0 && collider.PairCount > 0; i--)
        {
            if (_pairs[i].A == collider || _pairs[i].B == collider)
            {
                Part(i);
            }
        }
    }

    public void Step()
    {
        // Must precede the entry search: a pair whose layer changed is parted here and, if it
        // still meets, can begin again below because _known no longer holds it.
        FindExits();
        // Indexing tolerates colliders appended to _changed during the loop, where a foreach would
        // throw.
        for (var i = 0; i < _changed.Count; i++)
        {
            FindEntries(_changed[i]);
        }

        // Reset only after both passes, as FindExits reads these flags, but before Tell, so that a
        // collider marked dirty by a callback is queued for the next step.
        foreach (var collider in _changed)
        {
            collider.IsPairDirty = collider.HasNewLayer = false;
        }

        _changed.Clear();
        Tell();
    }

    private void FindExits()
    {
        for (var i = _pairs.Count - 1; i >= 0; i--)
        {
            var pair = _pairs[i];
            var isStale = pair.A.IsPairDirty || pair.B.IsPairDirty;
            // A new layer ends the pair even if the two still overlap; otherwise a pair ends once
            // AreMeeting fails.
            if (isStale && (pair.A.HasNewLayer || pair.B.HasNewLayer || !AreMeeting(pair.A, pair.B)))
            {
                Part(i);
                _news.Add((pair, pair.IsContact ? Callbacks.ContactEnded : Callbacks.TriggerExited));
            }
        }
    }

    private void FindEntries(Collider collider)
    {
        if (!collider.IsRunning)
        {
            return;
        }

        var visitor = new Visitor(this, collider);
        triggers.VisitOverlapping(collider.Bounds, ref visitor);
        // A static solid skips this search, so its contact with a mobile solid is picked up when
        // that other collider is the changed one. The box grows by ContactGap to match the
        // tolerance in AreMeeting.
        if (collider.IsTrigger || collider.IsMobile)
        {
            solids.VisitOverlapping(collider.Bounds.Expanded(ContactGap), ref visitor);
        }
    }

    private void Meet(Collider collider, Collider other)
    {
        // The lower Id goes first, so colliders 7 and 3 give the pair (3, 7) whichever of them
        // found the other.
        var pair = collider.Id < other.Id ? new Pair(collider, other) : new Pair(other, collider);
        // _known.Add comes last so that only meeting pairs are recorded; it returns false when
        // both colliders changed and the pair turns up twice.
        if ((collider.IsMobile || other.IsMobile) && AreMeeting(collider, other) && _known.Add(pair))
        {
            _pairs.Add(pair);
            collider.PairCount++;
            other.PairCount++;
            _news.Add((pair, pair.IsContact ? Callbacks.ContactBegan : Callbacks.TriggerEntered));
        }
    }

    private void Part(int index)
    {
        var pair = _pairs[index];
        _known.Remove(pair);
        _pairs.RemoveAt(index);
        pair.A.PairCount--;
        pair.B.PairCount--;
    }

    private void Tell()
    {
        for (var i = 0; i < _news.Count; i++)
        {
            var ((a, b), callback) = _news[i];
            Notify(a, b, callback);
            Notify(b, a, callback);
        }

        _news.Clear();
    }

    /// <summary>An earlier listener may have disabled either collider.</summary>
    private static void Notify(Collider collider, Collider other, Callbacks callback)
    {
        if (collider.IsRunning && other.IsRunning)
        {
            collider.Object.SendPhysicsEvent(callback, other);
        }
    }

    private static bool AreMeeting(Collider a, Collider b)
    {
        if (!a.IsRunning || !b.IsRunning || !a.CanCollideWith(b))
        {
            return false;
        }

        if (a.IsTrigger || b.IsTrigger)
        {
            return Separation.AreOverlapping(a.Shape, b.Shape);
        }

        // A contact needs a body on at least one side. Inflating one shape is enough: a capsule
        // 0.01 from its neighbour touches it, one 0.03 away does not.
        return (a.Body is not null || b.Body is not null) && Separation.AreOverlapping(a.Shape.Expanded(ContactGap), b.Shape);
    }

    private readonly struct Visitor(ContactTracker pairs, Collider collider) : IColliderVisitor
    {
        /// <summary>
        /// VisitOverlapping does not read this, so it has no effect on the search.
        /// </summary>
        public float MaxDistance => 0f;

        public void Visit(ColliderProxy proxy)
        {
            // A search around a collider's own bounds also finds the collider itself.
            if (proxy.Collider != collider)
            {
                pairs.Meet(collider, proxy.Collider);
            }
        }
    }
}
