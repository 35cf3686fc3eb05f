using System.Numerics;
using Skyline.Ai;
using Skyline.Content.Characters.Units;
using Skyline.Content.Ui.Hud.Combat;
using Skyline.Content.Ui.Hud.Space;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Hud.Indicators;
using Skyline.Units;
using Skyline.Utilities.Scenes;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>
/// Joins a marker to its place by a stem, as a goal ahead would otherwise lie on the hero's head. An enemy's stands beside his health bar
/// instead, and where an arrow points the way it needs no stem. It steps back while another sign lies on it, and in a fight if it can wait.
/// </summary>
internal sealed class MarkerPin(Element place, Image stem, ElementGroup group, Image badge, SceneObject arrow) : WorldSign
{
    /// <summary>From the icon's centre up to that of the distance.</summary>
    public const float DistanceGap = 80f;

    public const float HalfIcon = 32f;

    /// <summary>From the icon's centre to the tip of its arrow.</summary>
    public const float ArrowReach = 102f;

    /// <summary>From the place up to the icon's centre.</summary>
    private const float Height = 104f;

    /// <summary>How much higher the distance is over an arrow that points up.</summary>
    private const float Lift = 40f;

    /// <summary>In metres.</summary>
    private const float Lean = 1.2f;

    /// <summary>From a speaker's marker down to his chest.</summary>
    private const float ChestDepth = 0.6f;

    /// <summary>Of the stem, while the hero hides its place or the icon lies on another sign.</summary>
    private const float LeastOpacity = 0.3f;

    /// <summary>Seconds in which it steps back, or to the front again.</summary>
    private const float StepBackTime = 0.4f;

    /// <summary>How far it moves along an enemy's bar for other signs. Everywhere else it stays, as its place tells the way.</summary>
    private const float ReachBesideBar = 170f;

    /// <summary>Of the widest distance.</summary>
    private static readonly Vector2 HalfDistance = new(56f, 16f);

    /// <summary>Metres from the camera at which an enemy's marker leaves its stem and stands beside his bar.</summary>
    private static readonly (float Near, float Far) BarRange = (18f, 24f);

    /// <summary>Of a marker that has stepped back.</summary>
    private static readonly (float Scale, float Opacity) SteppedBack = (0.75f, 0.5f);

    private Element? _face;
    private IndicatorView? _view;
    private SceneObject? _target;
    private IUnit? _enemy;
    private bool _isStruck;
    private bool _isSpeaker;
    private bool _isCovered;
    private float _importance = 1f;

    public override SignRank Rank => SignRank.Marker;

    public override void TakePlace()
    {
        _face ??= Object.Require<Element>();
        _view ??= place.Object.Require<IndicatorView>();
        if (_view is not { CanvasGroup.Opacity: > 0f, ViewModel.Target.Value: { IsAlive: true } target })
        {
            Leave();
            return;
        }

        LookAt(target);
        var isArrow = arrow.IsActive;
        var nearness = _enemy is null || isArrow ? 0f : Maths.InverseLerp(BarRange.Far, BarRange.Near, Space.ToPicture(target.Position).Z);
        var wish = isArrow ? Vector2.Zero : new Vector2(FindLean(target), Height * (1f - nearness));
        var area = Measure(_view.DistanceLabel, isArrow).Moved(place.AnchoredPosition);
        if (nearness == 0f)
        {
            wish += Space.FindWayOffHud(area.Moved(wish), Way - wish);
        }

        Settle(area, new Vector2(nearness > 0f ? ReachBesideBar : 0f, 0f), wish);
        _face.AnchoredPosition = Way;
        StepBack();
        PlaceStem(isShown: !isArrow && nearness == 0f);
    }

    /// <summary>A pin leans aside from a speaker whom the hero hides, so that a player who runs up to its icon sees him.</summary>
    private float FindLean(SceneObject target)
    {
        var chest = Space.ToPicture(target.Position - Maths.Up * ChestDepth);
        return _isSpeaker && Space.IsBehindHero(chest.AsVector2()) ? Lean * Space.MetreAt(chest.Z) : 0f;
    }

    private void LookAt(SceneObject target)
    {
        if (_target != target)
        {
            (_target, _enemy) = (target, target.GetInParents<EnemyController>()?.Unit);
            _isSpeaker = target.Get<SpeechMarker>() is not null;
            _isStruck = _enemy is not null || target.Get<IDamagable>() is not (null or IUnit);
        }

        badge.Color = _view!.ArrowImage.Color;
    }

    /// <summary>What it covers around the icon's centre, with its arrow and the distance, which is higher if that points up.</summary>
    private Rect Measure(Label distance, bool isArrow)
    {
        var way = isArrow ? Vector3.Transform(Vector3.UnitY, arrow.LocalRotation).AsVector2() : Vector2.Zero;
        distance.Element.Shift = new Vector2(0f, Lift * MathF.Max(way.Y, 0f));
        var (min, max) = (Vector2.Min(way * ArrowReach, new Vector2(-HalfIcon)), Vector2.Max(way * ArrowReach, new Vector2(HalfIcon)));
        if (distance.IsEnabled)
        {
            var middle = distance.Element.Shift + new Vector2(0f, DistanceGap);
            (min, max) = (Vector2.Min(min, middle - HalfDistance), Vector2.Max(max, middle + HalfDistance));
        }

        return Rect.Between(min, max);
    }

    private void StepBack()
    {
        var isCovered = Opacity < 1f;
        if (isCovered && !_isCovered)
        {
            place.Object.DownOnHierarchy();
        }

        _isCovered = isCovered;

        // In a fight all can wait but who or what is to be struck, and what moves its icon.
        var canWait = Space.IsFighting && !_isStruck && !_view!.ViewModel.PlayIconAnimation.Value;
        _importance = Maths.MoveTowards(_importance, canWait || _isCovered ? 0f : 1f, Runtime.Clock.UnscaledFrameTime / StepBackTime);
        Object.LocalScale = new Vector3(Maths.Lerp(SteppedBack.Scale, 1f, _importance));
        group.Opacity = IsWarnedOf() ? 0f : Maths.Lerp(SteppedBack.Opacity, 1f, _importance);
    }

    /// <summary>Whether a danger sign already points to the enemy.</summary>
    private bool IsWarnedOf()
    {
        foreach (var sign in Space.Signs)
        {
            if (_enemy is not null && sign is DangerPlace danger && danger.PointsTo(_enemy))
            {
                return true;
            }
        }

        return false;
    }

    private void PlaceStem(bool isShown)
    {
        stem.Element.AnchoredPosition = Way / 2f;
        stem.Element.SizeDelta = isShown && Way.Y > 0f ? new Vector2(34f, Way.Length()) : Vector2.Zero;
        stem.Object.LocalRotation = Maths.Euler(0f, 0f, -MathF.Atan2(Way.X, Way.Y) * Maths.RadiansToDegrees);
        var isFaint = _isCovered || Space.IsBehindHero(place.AnchoredPosition);
        stem.Color = badge.Color.WithAlpha(group.Opacity * (isFaint ? LeastOpacity : 1f));
    }
}
