using System.Numerics;
using Skyline.Ai;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Hud.Indicators;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>
/// Joins a marker to its place by a stem, as a goal ahead would otherwise lie on the hero's head. Where it would leave the picture, the
/// marker slides down over its place, and where an arrow points the way it needs no stem. The stem shows through while the hero hides
/// the place.
/// </summary>
internal sealed class MarkerPin(
    Element place, Image stem, ElementGroup group, Image badge, SceneObject arrow, MarkerRoom room) : Component
{
    /// <summary>From the icon's centre up to that of the distance.</summary>
    public const float DistanceGap = 80f;

    /// <summary>Of the widest distance, which is seen whole at the picture's sides.</summary>
    public const float HalfWidth = 60f;

    /// <summary>From the place up to the icon's centre.</summary>
    private const float Height = 104f;

    /// <summary>From the icon's centre to the farthest part above it.</summary>
    private const float Reach = DistanceGap + 30f;

    /// <summary>From the icon's centre to the tip of its arrow.</summary>
    private const float ArrowReach = 80f;

    private const float HalfIcon = 32f;

    /// <summary>How far to either side of the centre another arrow is clear of the skill buttons.</summary>
    private const float ArrowRoom = 640f;

    /// <summary>Puts the icon beside an enemy's health bar, as his warnings appear above it.</summary>
    private const float BesideBar = 98f;

    /// <summary>Metres from the camera at which an enemy's marker leaves its stem and stands beside his bar.</summary>
    private static readonly (float Near, float Far) BarRange = (18f, 24f);

    /// <summary>From the icon's centre to the hero's outline.</summary>
    private const float HeroGap = 56f;

    /// <summary>Of the stem over him.</summary>
    private const float LeastOpacity = 0.3f;

    /// <summary>How fast the icon makes way for him and for other markers.</summary>
    private const float Haste = 12f;

    /// <summary>Seconds in which a marker steps back when a fight begins.</summary>
    private const float StepBackTime = 0.4f;

    /// <summary>Of a marker that has stepped back.</summary>
    private static readonly (float Scale, float Opacity) InFight = (0.75f, 0.5f);

    private Element? _face;
    private IndicatorView? _view;
    private SceneObject? _target;
    private bool _isEnemy;
    private HeroOutline? _hero;
    private Vector2 _way;
    private float _importance = 1f;

    /// <summary>Where the icon is, from the screen's centre.</summary>
    public Vector2 Spot { get; private set; }

    public bool IsSeen => _view is { CanvasGroup.Opacity: > 0f };

    /// <summary>From a point to the icon or the distance above it.</summary>
    public float DistanceTo(Vector2 point) =>
        Vector2.Distance(point, Spot with { Y = Math.Clamp(point.Y, Spot.Y, Spot.Y + DistanceGap) }) - HalfIcon;

    protected override void OnAfterCameras()
    {
        _face ??= Object.Require<Element>();
        _view ??= place.Object.Require<IndicatorView>();
        _hero ??= Object.GetInParents<HeroOutline>()!;
        if (place.Canvas is not { } canvas || _view.ViewModel.Target.Value is not { IsAlive: true } target)
        {
            return;
        }

        if (_target != target)
        {
            (_target, _isEnemy) = (target, target.GetInParents<EnemyController>() is not null);
        }

        // All but enemies and what moves its icon can wait.
        StepBack(_hero.IsFighting && !_isEnemy && !_view.ViewModel.PlayIconAnimation.Value);
        var (at, edge) = (place.AnchoredPosition, canvas.Size.X / 2f - HalfWidth);
        var (bottom, top) = HeightsAt(at.X, canvas.Size);
        var distance = Vector3.Distance(target.Position, Runtime.Cameras.Output.Position);
        var beside = _isEnemy && !arrow.IsActive ? Maths.InverseLerp(BarRange.Far, BarRange.Near, distance) : 0f;
        var shift = (at.X + BesideBar > edge ? -BesideBar : BesideBar) * beside;
        var height = arrow.IsActive ? 0f : Height * (1f - beside);
        var spot = new Vector2(Math.Clamp(at.X + shift, -edge, edge), MathF.Min(MathF.Max(at.Y + height, bottom), top));
        var farthest = arrow.IsActive ? MathF.Max(MathF.Abs(at.X), ArrowRoom) : edge;
        var way = beside == 0f ? room.Clear(this, ClearOf(_hero, spot, top), farthest) - spot : Vector2.Zero;
        _way = Vector2.Lerp(_way, way, 1f - MathF.Exp(-Haste * Runtime.Clock.UnscaledFrameTime));
        Spot = spot + _way;
        (bottom, top) = HeightsAt(Spot.X, canvas.Size);
        Spot = Spot with { Y = MathF.Min(MathF.Max(Spot.Y, bottom), top) };

        var offset = _face.AnchoredPosition = Spot - at;
        var hasStem = !arrow.IsActive && beside == 0f && offset.Y > 0f;
        stem.Element.AnchoredPosition = offset / 2f;
        stem.Element.SizeDelta = hasStem ? new Vector2(34f, offset.Length()) : Vector2.Zero;
        stem.Object.LocalRotation = Maths.Euler(0f, 0f, -MathF.Atan2(offset.X, offset.Y) * Maths.RadiansToDegrees);
        badge.Color = _view.ArrowImage.Color;
        stem.Color = badge.Color.WithAlpha(
            group.Opacity * Maths.Lerp(1f, LeastOpacity, MathF.Max(_hero.Cover(at), _hero.Cover(at + offset / 2f))));
    }

    protected override void OnEnabled() => room.Add(this);

    protected override void OnDisabled() => room.Remove(this);

    /// <summary>The lowest and the highest place for the icon's centre.</summary>
    private (float Bottom, float Top) HeightsAt(float x, Vector2 screen)
    {
        var (floor, ceiling) = room.HeightsAt(x, screen, arrow.IsActive);
        return (floor + (arrow.IsActive ? ArrowReach : HalfIcon), ceiling - Reach);
    }

    private void StepBack(bool canWait)
    {
        _importance = Maths.MoveTowards(_importance, canWait ? 0f : 1f, Runtime.Clock.UnscaledFrameTime / StepBackTime);
        Object.LocalScale = new Vector3(Maths.Lerp(InFight.Scale, 1f, _importance));
        group.Opacity = Maths.Lerp(InFight.Opacity, 1f, _importance);
    }

    private Vector2 ClearOf(HeroOutline hero, Vector2 spot, float top)
    {
        var (away, gap) = (hero.To(spot), hero.Radius + HeroGap);
        var line = spot - away;

        // Stays on the side of him on which it is.
        away.X += 20f * MathF.Sign(_way.X);
        var distance = away.Length();
        if (hero.Radius == 0f || distance == 0f || distance >= gap)
        {
            return spot;
        }

        var clear = line + away * (gap / distance);
        if (clear.Y <= top)
        {
            return clear;
        }

        // There is no room above him.
        var rise = top - line.Y;
        return new Vector2(line.X + MathF.CopySign(MathF.Sqrt(MathF.Max(gap * gap - rise * rise, 0f)), away.X), top);
    }
}
