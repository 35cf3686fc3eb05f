/*
 * Turns two polygons and two points into the corner points of a walkable route. Find runs its
 * stages in a fixed order: Search links polygons through Parent, CollectCorridor follows those
 * links back into a list of portals, PullString bends a line through them, and WriteCorners drops
 * needless bends. The search state lives in the mesh's polygons and the buffers are reused, so one
 * search has to finish before the next starts on the same mesh.
 */
using System.Numerics;

namespace Skyline.Engine.Navigation;

/// <summary>A* over the mesh's polygons, straightened by the funnel algorithm and line-of-sight shortcuts.</summary>
internal sealed class PathFinder(NavMesh mesh)
{
    /// <summary>Bounds the cost of a search for an unreachable point; enough for several city blocks.</summary>
    private const int MaxNodes = 1024;

    private readonly PriorityQueue<NavPolygon, float> _open = new(256);
    private readonly List<NavPortal> _corridor = new(128);
    private readonly List<(NavPolygon Polygon, Vector2 Point)> _corners = new(32);
    private int _searchId;

    public void Find(NavPolygon start, Vector3 from, NavPolygon goal, Vector3 to, NavAreas areas, NavPath path)
    {
        var origin = start.Rect.ClosestPoint(NavRect.Flatten(from));
        var target = goal.Rect.ClosestPoint(NavRect.Flatten(to));
        var last = Search(start, origin, goal, target, areas);
        // For a partial path the target lies outside the last polygon, so the route ends at that
        // polygon's closest point; inside the goal the target stays as it is.
        CollectCorridor(last, last.Rect.ClosestPoint(target));
        PullString(start, origin);
        WriteCorners(areas, path.Points);
        path.Status = last == goal ? NavPathStatus.Complete : NavPathStatus.Partial;
    }

    /// <summary>Returns the goal, or else the reached polygon that is nearest to it.</summary>
    private NavPolygon Search(NavPolygon start, Vector2 origin, NavPolygon goal, Vector2 target, NavAreas areas)
    {
        // A new id makes the node state of earlier searches stale without visiting the polygons to
        // reset them.
        _searchId++;
        _open.Clear();
        Open(start, null, default, origin, 0f, target);
        var (nearest, nearestSquared) = (start, float.MaxValue);
        for (var closed = 0; closed < MaxNodes && _open.TryDequeue(out var polygon, out _);)
        {
            // Tested when taken from the queue, not when first seen, so a cheaper way into the
            // goal can still replace the first one found.
            if (polygon == goal)
            {
                return goal;
            }

            // Open queues a polygon again when it finds a better entry. The best entry comes out
            // first and closes it; the leftovers are skipped here and don't count toward MaxNodes.
            if (polygon.IsClosed)
            {
                continue;
            }

            polygon.IsClosed = true;
            closed++;
            var squared = Vector2.DistanceSquared(polygon.Rect.ClosestPoint(target), target);
            if (squared < nearestSquared)
            {
                nearest = polygon;
                nearestSquared = squared;
            }

            foreach (var portal in mesh.PortalsOf(polygon))
            {
                var isKnown = portal.To.SearchId == _searchId;
                // IsClosed may be left over from an earlier search, so it counts only if the id
                // matches.
                if ((portal.To.Area & areas) == 0 || (isKnown && portal.To.IsClosed))
                {
                    continue;
                }

                var point = portal.BestCrossing(polygon.EntryPoint, target);
                var cost = polygon.Cost + Vector2.Distance(polygon.EntryPoint, point);
                // Entries lie at different points of the polygon, so the distance still to go is
                // part of the comparison: a cost of 7 with 6 to go (13) beats a cost of 5 with 10
                // to go (15).
                if (!isKnown || cost + Vector2.Distance(point, target) < portal.To.Cost + Vector2.Distance(portal.To.EntryPoint, target))
                {
                    Open(portal.To, polygon, portal, point, cost, target);
                }
            }
        }

        return nearest;
    }

    private void Open(NavPolygon polygon, NavPolygon? parent, NavPortal portal, Vector2 point, float cost, Vector2 target)
    {
        polygon.SearchId = _searchId;
        polygon.IsClosed = false;
        polygon.Parent = parent;
        polygon.EntryPortal = portal;
        polygon.EntryPoint = point;
        polygon.Cost = cost;
        _open.Enqueue(polygon, cost + Vector2.Distance(point, target));
    }

    private void CollectCorridor(NavPolygon last, Vector2 end)
    {
        _corridor.Clear();
        // The end is stored as a portal of zero width, so the funnel closes on it like on any
        // other and the corridor is never empty.
        _corridor.Add(new NavPortal(last, end, end));
        for (var polygon = last; polygon.Parent is not null; polygon = polygon.Parent)
        {
            _corridor.Add(polygon.EntryPortal);
        }

        _corridor.Reverse();
    }

    /// <summary>
    /// Keeps a funnel from the apex to a left and a right point and narrows it portal by portal.
    /// When one side crosses the other, the route has to turn at the point that was crossed. With
    /// the apex at (0, 0), left at (-1, 2) and right at (1, 2), a next right point of (-2, 2) lies
    /// beyond the left side, so (-1, 2) becomes a corner.
    /// </summary>
    private void PullString(NavPolygon start, Vector2 origin)
    {
        _corners.Clear();
        _corners.Add((start, origin));
        var (apex, left, right) = (origin, origin, origin);
        var (leftIndex, rightIndex) = (0, 0);
        for (var i = 0; i < _corridor.Count; i++)
        {
            var portal = _corridor[i];
            if (NavPortal.Cross(right - apex, portal.Right - apex) >= 0f)
            {
                if (NavPortal.Cross(left - apex, portal.Right - apex) > 0f)
                {
                    // The scan resumes right after the portal that supplied the corner, so portals
                    // already passed are tested again from the new apex.
                    i = TurnAt(left, leftIndex);
                    continue;
                }

                right = portal.Right;
                rightIndex = i;
            }

            if (NavPortal.Cross(left - apex, portal.Left - apex) <= 0f)
            {
                if (NavPortal.Cross(right - apex, portal.Left - apex) < 0f)
                {
                    i = TurnAt(right, rightIndex);
                    continue;
                }

                left = portal.Left;
                leftIndex = i;
            }
        }

        // The scan may already have turned at the end point, which must not be written twice.
        if (_corners[^1].Point != _corridor[^1].Left)
        {
            _corners.Add((_corridor[^1].To, _corridor[^1].Left));
        }

        int TurnAt(Vector2 corner, int index)
        {
            _corners.Add((_corridor[index].To, corner));
            apex = left = right = corner;
            return leftIndex = rightIndex = index;
        }
    }

    /// <summary>The funnel also bends at polygon corners in open ground; those are skipped here.</summary>
    private void WriteCorners(NavAreas areas, List<Vector3> points)
    {
        var kept = _corners[0];
        points.Add(kept.Polygon.At(kept.Point));
        for (var i = 1; i < _corners.Count; i++)
        {
            // A corner is kept only if the one after it can't be seen from the last kept corner.
            // The last corner is kept in any case, and testing for it first keeps i + 1 in range.
            if (i + 1 == _corners.Count || !IsVisible(kept.Polygon, kept.Point, _corners[i + 1].Polygon, _corners[i + 1].Point, areas))
            {
                kept = _corners[i];
                points.Add(kept.Polygon.At(kept.Point));
            }
        }
    }

    /// <summary>Whether a straight line stays on the mesh.</summary>
    private bool IsVisible(NavPolygon polygon, Vector2 from, NavPolygon goal, Vector2 to, NavAreas areas)
    {
        while (polygon.Rect.ClosestPoint(to) != to)
        {
            if (NextAlong(polygon, from, to - from, areas) is not { } next)
            {
                return false;
            }

            polygon = next;
        }

        // The walk compares positions in the plane only, so it may end on a floor above or below
        // the goal.
        return MathF.Abs(polygon.Height - goal.Height) <= NavMesh.StepHeight;
    }

    private NavPolygon? NextAlong(NavPolygon polygon, Vector2 from, Vector2 direction, NavAreas areas)
    {
        foreach (var portal in mesh.PortalsOf(polygon))
        {
            var (left, right) = (NavPortal.Cross(direction, portal.Left - from), NavPortal.Cross(direction, portal.Right - from));
            // The line must pass between the two ends. For a portal behind the walker left and
            // right are swapped, so the walk can't turn back; left > right rules out an edge that
            // lies along the line.
            if (left >= 0f && right <= 0f && left > right && (portal.To.Area & areas) != 0)
            {
                return portal.To;
            }
        }

        return null;
    }
}
