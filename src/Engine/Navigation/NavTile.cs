/*
 * Keeps the walkable surfaces, steps and obstacles of one square and turns them into level
 * rectangles on demand. Reading Polygons bakes if the stored result is out of date: Bake clips
 * each surface to the square, and Cut then splits its pieces around the boxes. A change to the
 * input lists shows only after Invalidate, because the finished polygons are kept until then.
 */
using System.Numerics;
using Skyline.Engine.Core.Numerics;

namespace Skyline.Engine.Navigation;

/// <summary>A square of the navigation mesh: its source geometry and the polygons baked from it on first use.</summary>
internal sealed class NavTile(NavRect rect)
{
    private readonly List<NavPolygon> _polygons = [];
    private bool _isBaked;

    public List<(NavRect Rect, float Height, NavAreas Area)> Surfaces { get; } = [];

    public List<Bounds> Steps { get; } = [];

    public List<Bounds> Obstacles { get; } = [];

    public List<NavPolygon> Polygons
    {
        get
        {
            if (!_isBaked)
            {
                Bake();
            }

            return _polygons;
        }
    }

    public void Invalidate() => _isBaked = false;

    private static bool IsInTheWay(Bounds box, float ground) =>
        box.Max.Y > ground + NavRect.Epsilon && box.Min.Y < ground + NavMesh.AgentHeight;

    private void Bake()
    {
        _isBaked = true;
        _polygons.Clear();
        foreach (var (surface, height, area) in Surfaces)
        {
            // Cuts start at this index, so they leave the polygons of surfaces baked earlier
            // alone.
            var first = _polygons.Count;
            Add(surface.Intersect(rect), height, area);
            foreach (var step in Steps)
            {
                if (IsInTheWay(step, height))
                {
                    Cut(first, NavRect.Of(step), step.Max.Y);
                }
            }

            // Obstacles come after steps, so they also cut the tops that steps have raised.
            foreach (var obstacle in Obstacles)
            {
                if (IsInTheWay(obstacle, height))
                {
                    Cut(first, NavRect.Of(obstacle).Expanded(NavMesh.AgentRadius), raisedTo: null);
                }
            }
        }
    }

    /// <summary>Splits the polygons from an index on around a rectangle, whose inside is raised or else removed.</summary>
    private void Cut(int first, NavRect cut, float? raisedTo)
    {
        // Going backwards keeps the remaining indices valid after RemoveAt, and the pieces that
        // Add appends aren't visited again in this cut.
        for (var i = _polygons.Count - 1; i >= first; i--)
        {
            var polygon = _polygons[i];
            var (outer, inner) = (polygon.Rect, polygon.Rect.Intersect(cut));
            if (inner.IsEmpty)
            {
                continue;
            }

            _polygons.RemoveAt(i);

            // The full-length pieces run across the longer side, which keeps polygons from becoming slivers.
            var size = outer.Max - outer.Min;
            // With an outer rectangle from (0, 0) to (10, 4) and an inner one from (4, 1) to (6,
            // 3), the first two pieces span x 0 to 4 and 6 to 10 at full depth; the other two fill
            // x 4 to 6 at z 0 to 1 and 3 to 4.
            var (column, row) = size.X >= size.Y ? (inner, outer) : (outer, inner);
            Add(new NavRect(new Vector2(outer.Min.X, row.Min.Y), new Vector2(inner.Min.X, row.Max.Y)), polygon.Height, polygon.Area);
            Add(new NavRect(new Vector2(inner.Max.X, row.Min.Y), new Vector2(outer.Max.X, row.Max.Y)), polygon.Height, polygon.Area);
            Add(new NavRect(new Vector2(column.Min.X, outer.Min.Y), new Vector2(column.Max.X, inner.Min.Y)), polygon.Height, polygon.Area);
            Add(new NavRect(new Vector2(column.Min.X, inner.Max.Y), new Vector2(column.Max.X, outer.Max.Y)), polygon.Height, polygon.Area);
            if (raisedTo is { } top)
            {
                // Where steps overlap, the higher top wins in either order.
                Add(inner, MathF.Max(top, polygon.Height), polygon.Area);
            }
        }
    }

    private void Add(NavRect piece, float height, NavAreas area)
    {
        if (!piece.IsEmpty)
        {
            _polygons.Add(new NavPolygon(piece, height, area));
        }
    }
}
