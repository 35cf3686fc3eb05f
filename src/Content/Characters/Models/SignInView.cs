using System.Numerics;
using Skyline.Engine.Cameras;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Rendering;
using Skyline.Engine.Rendering.Effects;
using Skyline.Engine.Scenes;

namespace Skyline.Content.Characters.Models;

/// <summary>
/// Keeps a sign over somebody's head clear of the hero, of his neighbours' signs, of the screen's edges and of the HUD in its corners. For
/// whoever is out of the picture, it stands at the edge on his side; of several there that lie on each other, only the most urgent shows.
/// </summary>
/// <param name="shown">All signs that show, the oldest first.</param>
internal sealed class SignInView(Vector3 place, WorldSprite sprite, SignArrow arrow, List<SignInView> shown) : Component
{
    /// <summary>Metres from the camera beyond which nobody out of the picture matters.</summary>
    private const float Reach = 30f;

    /// <summary>Metres before the camera: about where the hero stands, so that no sign is much larger than another.</summary>
    private const float LeastDepth = 5.5f;

    /// <summary>Who is behind the camera counts as so many metres before it, which puts him far outside on his side.</summary>
    private const float DepthBehind = 0.5f;

    /// <summary>Shares of the screen, from its middle.</summary>
    private const float Edge = 0.46f;

    /// <summary>Farther out stand the markers of what is out of the picture.</summary>
    private const float OutsideEdge = 0.36f;

    /// <summary>Half of the hero and half of a sign together, in metres.</summary>
    private static readonly Vector2 HeroSize = new(0.85f, 1.45f);

    /// <summary>From what the camera looks at down to the hero's middle.</summary>
    private const float HeroMiddle = 0.45f;

    /// <summary>Metres aside from the hero up to which a sign keeps its side, so that it doesn't flutter.</summary>
    private const float SideMargin = 0.15f;

    /// <summary>Between two signs, in metres at the least depth.</summary>
    private const float Gap = 0.7f;

    /// <summary>From a sign down to the health bar below it, which no other sign may hide.</summary>
    private const float BarHeight = 0.4f;

    /// <summary>How fast a sign returns to its place.</summary>
    private const float Haste = 12f;

    private float _side = 1f;
    private Vector2 _goal;
    private Vector2 _spot;
    private Vector2 _way;
    private bool _isAtEdge;
    private bool _isOutside;

    private bool IsSeen => sprite.IsEnabled;

    private Texture? Kind => sprite.Texture;

    /// <summary>It grows until the blow lands.</summary>
    private float Urgency => Object.LocalScale.X;

    protected override void OnDisabled() => shown.Remove(this);

    protected override void OnAfterCameras()
    {
        Object.LocalPosition = place;
        arrow.Hide();
        if (!sprite.IsVisible || sprite.Tint.A == 0f)
        {
            shown.Remove(this);
            return;
        }

        var camera = Runtime.Cameras.Output;
        var offset = Vector3.Transform(Object.Position - camera.Position, Quaternion.Conjugate(camera.Rotation));
        _isOutside = !camera.Shows(Object.Position);
        if (offset.Length() > Reach && _isOutside)
        {
            shown.Remove(this);
            return;
        }

        offset.Z = MathF.Max(offset.Z, DepthBehind);
        var height = 2f * MathF.Tan(camera.FieldOfView * 0.5f * Maths.DegreesToRadians);
        var size = new Vector2(height * camera.Aspect, height);
        var spot = new Vector2(offset.X, offset.Y) / offset.Z / size;
        var inside = KeepOffEdges(spot);
        _isAtEdge = inside != spot;
        spot = KeepApart(KeepOffHero(inside, camera, size), camera, size);
        var depth = MathF.Max(offset.Z, LeastDepth);
        Object.Position = camera.Position + Vector3.Transform(new Vector3(spot * size, 1f) * depth, camera.Rotation);
        arrow.Update(camera);
    }

    /// <summary>Spots are shares of the screen, from its middle.</summary>
    private static Vector2 KeepOffEdges(Vector2 spot)
    {
        var aside = MathF.Abs(spot.X);
        var most = Maths.Lerp(Edge, OutsideEdge, Maths.InverseLerp(0.5f, 0.8f, aside));
        spot.X = MathF.CopySign(MathF.Min(aside, most), spot.X);

        // The keys and what is said over the radio, the skill buttons, and the higher one for the ultimate; the hero's health and the
        // menu; the squad and the counter of hits.
        var x = spot.X + 0.5f;
        var floor = 0.2f + 0.08f * Maths.InverseLerp(0.74f, 0.8f, x) + 0.12f * Maths.InverseLerp(0.86f, 0.91f, x);
        var ceiling = 0.92f - 0.17f * (Maths.InverseLerp(0.36f, 0.3f, x) + Maths.InverseLerp(0.74f, 0.8f, x))
            - 0.14f * Maths.InverseLerp(0.2f, 0.15f, x) - 0.2f * Maths.InverseLerp(0.8f, 0.86f, x);
        return spot with { Y = Math.Clamp(spot.Y, floor - 0.5f, ceiling - 0.5f) };
    }

    private static bool IsOnHero(Vector2 spot, Camera camera, Vector2 size)
    {
        var (aside, room, _) = MeasureToHero(spot, camera, size);
        return MathF.Abs(aside) < room;
    }

    /// <summary>In metres: how far a spot is aside from him, how far it has to be at that height, and how far he is from the camera.</summary>
    private static (float Aside, float Room, float Depth) MeasureToHero(Vector2 spot, Camera camera, Vector2 size)
    {
        if (camera.Subject is not { } subject)
        {
            return default;
        }

        var hero = camera.WorldToViewport(subject - Maths.Up * HeroMiddle);
        var metres = (spot + new Vector2(0.5f) - new Vector2(hero.X, hero.Y)) * size * hero.Z;
        var height = metres.Y / HeroSize.Y;
        return (metres.X, HeroSize.X * MathF.Sqrt(MathF.Max(1f - height * height, 0f)), hero.Z);
    }

    /// <summary>A sign at the edge moves to a free place next to the others. Any other only moves aside, to stay over its head.</summary>
    private Vector2 KeepApart(Vector2 spot, Camera camera, Vector2 size)
    {
        var isNew = !shown.Contains(this);
        if (isNew)
        {
            shown.Add(this);
            _way = Vector2.Zero;
        }

        _goal = spot;
        sprite.IsEnabled = !IsCovered(new Vector2(Gap / LeastDepth) / size);
        var way = !IsSeen ? Vector2.Zero : _isAtEdge ? FindFree(spot, camera, size) - spot : new Vector2(FindWayAside(size), 0f);
        _way = isNew ? way : Vector2.Lerp(_way, way, 1f - MathF.Exp(-Haste * Runtime.Clock.FrameTime));
        return _spot = spot + _way;
    }

    /// <summary>Whether a sign of the same kind, of a blow that lands sooner, says the same.</summary>
    private bool IsCovered(Vector2 gap)
    {
        var isOlder = true;
        foreach (var other in shown)
        {
            isOlder &= other != this;
            var away = Vector2.Abs(_goal - other._goal) / gap;
            if (_isOutside && other is { _isOutside: true, IsSeen: true } && other.Kind == Kind && MathF.Max(away.X, away.Y) < 1f
                && (other.Urgency > Urgency || (isOlder && other.Urgency == Urgency)))
            {
                return true;
            }
        }

        return false;
    }

    /// <summary>Each of two neighbours goes half of the way, so that either sign stays next to its own body.</summary>
    private float FindWayAside(Vector2 size)
    {
        var gap = new Vector2(Gap, Gap + BarHeight) / LeastDepth / size;
        var (way, isOlder) = (0f, true);
        foreach (var other in shown)
        {
            isOlder &= other != this;
            var away = _goal - other._goal;
            if (other != this && !other._isAtEdge && MathF.Abs(away.X) < gap.X && MathF.Abs(away.Y) < gap.Y)
            {
                var side = away.X != 0f ? MathF.Sign(away.X) : isOlder ? 1f : -1f;
                way += side * (gap.X - MathF.Abs(away.X)) / 2f;
            }
        }

        return way;
    }

    private Vector2 FindFree(Vector2 spot, Camera camera, Vector2 size)
    {
        var gap = new Vector2(Gap / LeastDepth) / size;
        if (IsFree(spot, gap))
        {
            return spot;
        }

        var (best, least) = (spot, float.PositiveInfinity);
        foreach (var other in shown)
        {
            Try(other._spot + new Vector2(0f, gap.Y));
            Try(other._spot - new Vector2(0f, gap.Y));
            Try(other._spot + new Vector2(gap.X, 0f));
            Try(other._spot - new Vector2(gap.X, 0f));
        }

        return best;

        void Try(Vector2 place)
        {
            // Rather stays where it is than changes sides.
            var way = Vector2.Distance(place, spot) + Vector2.Distance(place, spot + _way) / 2f;
            if (way < least && KeepOffEdges(place) == place && IsFree(place, gap) && !IsOnHero(place, camera, size))
            {
                (best, least) = (place, way);
            }
        }
    }

    private bool IsFree(Vector2 spot, Vector2 gap)
    {
        var isOlder = true;
        foreach (var other in shown)
        {
            isOlder &= other != this;
            var away = Vector2.Abs(spot - other._spot) / gap;
            if (other != this && other.IsSeen && (isOlder || !other._isAtEdge) && MathF.Max(away.X, away.Y) < 0.99f)
            {
                return false;
            }
        }

        return true;
    }

    /// <summary>Beside his silhouette, on the side of whom the sign belongs to.</summary>
    private Vector2 KeepOffHero(Vector2 spot, Camera camera, Vector2 size)
    {
        var (aside, room, depth) = MeasureToHero(spot, camera, size);
        if (MathF.Abs(aside) > SideMargin)
        {
            _side = MathF.Sign(aside);
        }

        return MathF.Abs(aside) >= room ? spot : spot with { X = spot.X + (_side * room - aside) / (size.X * depth) };
    }
}
