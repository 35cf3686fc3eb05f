using System.Numerics;
using Skyline.Engine.Ui;

namespace Skyline.Ui.Hud.Indicators;

/// <summary>Finds room for markers beside what they must not cover. All places are relative to the screen's centre.</summary>
public sealed class MarkerRoom
{
    /// <summary>How much a marker prefers to stay where it was, so that it doesn't hop between two sides.</summary>
    private const float Constancy = 0.5f;

    /// <summary>What markers must not cover, markers that have been placed among it; refilled in every frame.</summary>
    public List<Rect> Taken { get; } = [];

    /// <summary>The free place nearest to the wanted one, along the edge if it lies there; the wanted one if nothing is free.</summary>
    /// <param name="wanted">Where the marker would lie if nothing were in its way.</param>
    /// <param name="before">Where it lay last.</param>
    /// <param name="reach">Half the marker's size.</param>
    /// <param name="bounds">Half the size of the area in which its centre may lie.</param>
    public Vector2 Find(Vector2 wanted, Vector2 before, Vector2 reach, Vector2 bounds)
    {
        if (IsFree(wanted, reach))
        {
            return wanted;
        }

        var isAtSide = MathF.Abs(wanted.X) > bounds.X - 1f;
        var isAtEnd = MathF.Abs(wanted.Y) > bounds.Y - 1f;
        var (best, least) = (wanted, float.PositiveInfinity);
        Search(movesAcross: !isAtSide || isAtEnd, movesUp: !isAtEnd || isAtSide);
        if (float.IsInfinity(least))
        {
            Search(movesAcross: true, movesUp: true);
        }

        return best;

        void Search(bool movesAcross, bool movesUp)
        {
            foreach (var rect in Taken)
            {
                if (movesAcross)
                {
                    Try(wanted with { X = rect.X - reach.X });
                    Try(wanted with { X = rect.Right + reach.X });
                }

                if (movesUp)
                {
                    Try(wanted with { Y = rect.Y - reach.Y });
                    Try(wanted with { Y = rect.Top + reach.Y });
                }
            }
        }

        void Try(Vector2 position)
        {
            var cost = Vector2.Distance(position, wanted) + Constancy * Vector2.Distance(position, before);
            if (cost < least && MathF.Abs(position.X) <= bounds.X && MathF.Abs(position.Y) <= bounds.Y && IsFree(position, reach))
            {
                (best, least) = (position, cost);
            }
        }
    }

    /// <summary>Leads a marker round the hero in an arc: over his head, it still tells the direction of what lies behind him.</summary>
    public static Vector2 Pass(Rect? hero, Vector2 wanted, Vector2 reach, Vector2 bounds)
    {
        if (hero is not { } body)
        {
            return wanted;
        }

        var arc = body.Size / 2f + reach;
        var offset = wanted - body.Center;
        var height = arc.Y * MathF.Sqrt(MathF.Max(0f, 1f - offset.X * offset.X / (arc.X * arc.X)));
        if (MathF.Abs(offset.Y) >= height)
        {
            return wanted;
        }

        var isAbove = offset.Y > 0f && body.Center.Y + height <= bounds.Y;
        return wanted with { Y = Math.Clamp(body.Center.Y + (isAbove ? height : -height), -bounds.Y, bounds.Y) };
    }

    private bool IsFree(Vector2 position, Vector2 reach)
    {
        // Who only touches covers nothing, whatever was rounded on the way.
        var area = Rect.Between(position - reach, position + reach).Inflated(-0.1f);
        foreach (var rect in Taken)
        {
            if (rect.Overlaps(area))
            {
                return false;
            }
        }

        return true;
    }
}
