using System.Numerics;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>Keeps markers clear of each other, and of what has to be read at the top and at the bottom of the screen while it shows.</summary>
public sealed class MarkerRoom
{
    /// <summary>Beside a plate the room widens over this width, so that a marker doesn't jump.</summary>
    private const float Slope = 100f;

    /// <summary>Between two plates.</summary>
    private const float PlateGap = 14f;

    /// <summary>From this opacity on, a plate keeps all of its room.</summary>
    private const float LeastOpacity = 0.25f;

    /// <summary>The least distance between the icons of two markers, so that neither lies on the distance above the other.</summary>
    private static readonly Vector2 Gap = new(112f, MarkerPin.DistanceGap + 64f);

    private readonly List<Plate> _shown = [];
    private readonly List<MarkerPin> _markers = [];

    /// <param name="fringe">How far its keys and texts reach out of it towards the screen's middle.</param>
    internal void Add(Element plate, float fringe = 0f) => plate.Object.Add(new Plate(this, fringe));

    /// <summary>Keeps a place at a side of the screen free of arrows while something shows there. A marker in the picture stays over its own.</summary>
    internal void AddAside(Element plate, Element shown) => plate.Object.Add(new Plate(this, fringe: 0f, shown));

    internal void Add(MarkerPin marker) => _markers.Add(marker);

    internal void Remove(MarkerPin marker) => _markers.Remove(marker);

    /// <summary>Whether two icons are so close that one lies on the other or on its distance.</summary>
    internal static bool Overlap(Vector2 spot, Vector2 other) =>
        Vector2.Abs(spot - other) is var away && away.X < Gap.X - 1f && away.Y < Gap.Y - 1f;

    /// <summary>Whether another marker stands for this one as well.</summary>
    internal bool IsCovered(MarkerPin marker)
    {
        var isOlder = true;
        foreach (var other in _markers)
        {
            isOlder &= other != marker;
            if (other != marker && other.StandsFor(marker) && (isOlder || !marker.StandsFor(other)))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Moves a marker beside those that were there before it, no farther than it must.</summary>
    /// <param name="free">Where it may go, from the screen's centre.</param>
    /// <param name="isAtSide">Whether it moves up or down, as it would otherwise leave the picture's edge.</param>
    internal Vector2 Clear(MarkerPin marker, Vector2 spot, Rect free, bool isAtSide)
    {
        if (IsClear(marker, spot))
        {
            return spot;
        }

        var (best, least) = (spot, float.PositiveInfinity);
        for (var index = 0; _markers[index] != marker; index++)
        {
            Try(_markers[index].Spot - Gap);
            Try(_markers[index].Spot + Gap);
        }

        return best;

        void Try(Vector2 beside)
        {
            // Rather stays on its side of the others than changes it for a few pixels.
            var next = isAtSide ? spot with { Y = beside.Y } : spot with { X = beside.X };
            var way = Vector2.Distance(next, spot) + MathF.Min(Vector2.Distance(next, marker.Spot), Gap.X) / 2f;
            if (way < least && free.Contains(next) && IsClear(marker, next))
            {
                (best, least) = (next, way);
            }
        }
    }

    /// <summary>The lowest and the highest free place for a marker, from the screen's centre up.</summary>
    internal (float Floor, float Ceiling) HeightsAt(float x, Vector2 screen, bool isAtEdge)
    {
        var (floor, ceiling) = (-screen.Y / 2f, screen.Y / 2f);
        foreach (var plate in _shown)
        {
            if ((!isAtEdge && plate.IsAside) || plate.Place(screen) is not { } place)
            {
                continue;
            }

            var share = plate.ShareAt(x, place);
            if (place.Center.Y < 0f)
            {
                floor = MathF.Max(floor, Maths.Lerp(-screen.Y / 2f, place.Max.Y, share));
            }
            else
            {
                ceiling = MathF.Min(ceiling, Maths.Lerp(screen.Y / 2f, place.Min.Y, share));
            }
        }

        return (floor, ceiling);
    }

    /// <summary>How far up a place is seen, which may lie behind something at the bottom of the screen.</summary>
    internal float FindFoot(Vector2 place, Vector2 screen)
    {
        var foot = place.Y;
        foreach (var plate in _shown)
        {
            if (!plate.IsAside && plate.Place(screen) is { Center.Y: < 0f } area && place.X >= area.X && place.X <= area.Right)
            {
                foot = MathF.Max(foot, area.Top);
            }
        }

        return foot;
    }

    /// <summary>How far below the screen's top a plate in its middle covers no other.</summary>
    internal float FindTop(Element plate, float margin, Vector2 screen)
    {
        var top = margin;
        var isFree = false;
        while (!isFree)
        {
            isFree = true;
            var area = new Rect(-plate.Size.X / 2f, screen.Y / 2f - top - plate.Size.Y, plate.Size.X, plate.Size.Y);
            foreach (var other in _shown)
            {
                if (other.Object != plate.Object && other.Place(screen) is { } place && place.Overlaps(area))
                {
                    (top, isFree) = (screen.Y / 2f - place.Min.Y + PlateGap, false);
                    break;
                }
            }
        }

        return top;
    }

    /// <summary>Whether something that has to be read lies there, from the screen's centre.</summary>
    internal bool IsTaken(Vector2 spot, float radius, Vector2 screen)
    {
        foreach (var plate in _shown)
        {
            if (!plate.IsAside && plate.Place(screen) is { } place && Vector2.Distance(spot, Vector2.Clamp(spot, place.Min, place.Max)) < radius)
            {
                return true;
            }
        }

        foreach (var marker in _markers)
        {
            if (marker.IsSeen && marker.DistanceTo(spot) < radius)
            {
                return true;
            }
        }

        return false;
    }

    private bool IsClear(MarkerPin marker, Vector2 spot)
    {
        for (var index = 0; _markers[index] != marker; index++)
        {
            if (_markers[index].IsSeen && Overlap(spot, _markers[index].Spot))
            {
                return false;
            }
        }

        return true;
    }

    private sealed class Plate(MarkerRoom room, float fringe, Element? shown = null) : Component
    {
        private Element _element = null!;
        private float _opacity;

        public bool IsAside => shown is not null;

        /// <summary>What appears all at once pushes arrows away gently.</summary>
        private float Opacity => shown is null ? _element.Opacity : _opacity;

        /// <summary>From the screen's centre, while it shows.</summary>
        public Rect? Place(Vector2 screen)
        {
            if (_element is not { Canvas: { } canvas } || Opacity == 0f)
            {
                return null;
            }

            var area = Rect.Between(ToCanvas(_element.Rect.Min), ToCanvas(_element.Rect.Max));
            return area with { Y = area.Center.Y < 0f ? area.Y : area.Y - fringe, Height = area.Height + fringe };

            Vector2 ToCanvas(Vector2 corner) => _element.ToScreen(corner) / canvas.PixelsPerUnit - screen / 2f;
        }

        /// <summary>From 0 to 1, how much of its room a marker there has to leave it.</summary>
        public float ShareAt(float x, Rect place)
        {
            var gap = MathF.Max(place.Min.X - x, x - place.Max.X) - MarkerPin.HalfWidth;
            return MathF.Min(Opacity / LeastOpacity, 1f) * Maths.InverseLerp(Slope, 0f, gap);
        }

        protected override void OnCreated() => _element = Object.Require<Element>();

        protected override void OnEnabled() => room._shown.Add(this);

        protected override void OnDisabled() => room._shown.Remove(this);

        protected override void OnLateFrame()
        {
            if (shown is not null)
            {
                _opacity = Maths.MoveTowards(_opacity, shown.Opacity, Runtime.Clock.UnscaledFrameTime);
            }
        }
    }
}
