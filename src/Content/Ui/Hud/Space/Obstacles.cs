using System.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Content.Ui.Hud.Space;

/// <summary>What covers the picture, and the nearest free spot beside it.</summary>
/// <param name="fighters">Only some signs keep clear of them: most belong over heads.</param>
internal sealed class Obstacles(List<Rect> fighters)
{
    /// <summary>Between a sign and the picture's edge.</summary>
    private const float Margin = 20f;

    /// <summary>Spots at which a sign looks for room. Even in a crowd it finds some long before.</summary>
    private const int MostTries = 30;

    private static readonly Vector2 Slack = new(0.1f);

    private readonly List<Rect> _areas = [];

    /// <summary>Offsets that are still to be tried, the nearest first.</summary>
    private readonly PriorityQueue<Vector2, float> _candidates = new();

    private Rect _room;
    private Rect _bounds;

    public int Count => _areas.Count;

    public void Clear(Rect screen)
    {
        _areas.Clear();
        _room = screen.Inflated(-Margin);
        _bounds = _room.Inflated(1f);
    }

    public void Add(Rect area) => _areas.Add(area);

    /// <param name="count">Looks only at the first so many.</param>
    public bool Cover(Rect area, int count = int.MaxValue) => Find(_areas, area, count) is not null;

    /// <summary>How far something has to move to the nearest free spot, if there is one within its reach.</summary>
    /// <param name="before">How far it has moved by now. It rather stays there than changes sides for a few pixels.</param>
    /// <param name="isBesideFighters">Whether the spot is free only if it is beside everybody who fights.</param>
    /// <param name="count">Leaves only the first so many.</param>
    public Vector2? FindWayOut(Rect area, Vector2 reach, Vector2 before, bool isBesideFighters = false, int count = int.MaxValue)
    {
        var inside = Vector2.Clamp(area.Min, _room.Min, _room.Max - area.Size) - area.Min;
        area = area.Moved(inside);
        before -= inside;
        _candidates.Clear();
        _candidates.Enqueue(Vector2.Zero, 0f);
        for (var i = 0; i < MostTries && _candidates.TryDequeue(out var offset, out _); i++)
        {
            var spot = area.Moved(offset);
            var covered = Find(_areas, spot, count) ?? (isBesideFighters ? Find(fighters, spot, int.MaxValue) : null);
            if (covered is not { } obstacle)
            {
                return inside + offset;
            }

            // Past the obstacle on each side, but never back to where it came from.
            var (low, high) = (obstacle.Min - area.Max - Slack, obstacle.Max - area.Min + Slack);
            Try(offset with { X = low.X }, offset.X <= 0f);
            Try(offset with { X = high.X }, offset.X >= 0f);
            Try(offset with { Y = low.Y }, offset.Y <= 0f);
            Try(offset with { Y = high.Y }, offset.Y >= 0f);
        }

        return null;

        void Try(Vector2 next, bool isOnward)
        {
            if (isOnward && MathF.Abs(next.X) <= reach.X && MathF.Abs(next.Y) <= reach.Y && _bounds.Contains(area.Moved(next)))
            {
                _candidates.Enqueue(next, next.Length() + Vector2.Distance(next, before));
            }
        }
    }

    private static Rect? Find(List<Rect> areas, Rect area, int count)
    {
        count = Math.Min(count, areas.Count);
        for (var i = 0; i < count; i++)
        {
            if (areas[i].Overlaps(area))
            {
                return areas[i];
            }
        }

        return null;
    }
}
