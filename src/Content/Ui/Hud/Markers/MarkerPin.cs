using System.Numerics;
using Skyline.Ai;
using Skyline.Content.Characters.Units;
using Skyline.Content.Ui.Hud.Bars;
using Skyline.Engine.Core.Numerics;
using Skyline.Engine.Scenes;
using Skyline.Engine.Ui;
using Skyline.Engine.Ui.Elements;
using Skyline.Ui.Hud.Indicators;
using Skyline.Units;

namespace Skyline.Content.Ui.Hud.Markers;

/// <summary>
/// Joins a marker to its place by a stem, as a goal ahead would otherwise lie on the hero's head. Where it would leave the picture, the
/// marker slides down over its place, and where an arrow points the way it needs no stem. The stem shows through while the hero hides
/// the place. Of markers of one kind that lead the same way, only the nearest place's shows; at the picture's edge, one that can wait gives
/// way to any other, and all of them to danger signs.
/// </summary>
internal sealed class MarkerPin(
    Element place, Image stem, ElementGroup group, Image badge, SceneObject arrow, MarkerRoom room, FloatingBars bars) : Component
{
    /// <summary>From the icon's centre up to that of the distance.</summary>
    public const float DistanceGap = 80f;

    /// <summary>Of the widest distance, which is seen whole at the picture's sides.</summary>
    public const float HalfWidth = 60f;

    public const float HalfIcon = 32f;

    /// <summary>From the icon's centre to the tip of its arrow.</summary>
    public const float ArrowReach = 102f;

    /// <summary>From the place up to the icon's centre.</summary>
    private const float Height = 104f;

    /// <summary>From the icon's centre to the farthest part above it.</summary>
    private const float Reach = DistanceGap + 30f;

    /// <summary>How much higher the distance is over an arrow that points up.</summary>
    private const float Lift = 40f;

    /// <summary>From the end of an enemy's health bar to the icon's centre, which stands beside it, as his warnings appear above it.</summary>
    private const float BarGap = 46f;

    /// <summary>Metres from the camera at which an enemy's marker leaves its stem and stands beside his bar.</summary>
    private static readonly (float Near, float Far) BarRange = (18f, 24f);

    /// <summary>Metres by which a pin leans aside from somebody whom the hero hides, so that a player who runs up to its icon sees him.</summary>
    private const float Lean = 1.2f;

    /// <summary>From a speaker's marker down to his chest.</summary>
    private const float ChestDepth = 0.6f;

    /// <summary>From the icon's centre to the hero's outline.</summary>
    private const float HeroGap = 56f;

    /// <summary>Of the stem over him.</summary>
    private const float LeastOpacity = 0.3f;

    /// <summary>How fast the icon makes way for him and for other markers.</summary>
    private const float Haste = 12f;

    /// <summary>Seconds in which a marker steps back when a fight begins.</summary>
    private const float StepBackTime = 0.4f;

    /// <summary>Seconds in which it makes way for what stands for it.</summary>
    private const float HideTime = 0.2f;

    /// <summary>Cosines of the angles within which two places lie the same way: out of the picture, and in it.</summary>
    private static readonly (float Out, float In) SameWay = (0.87f, 0.996f);

    /// <summary>Of a marker that has stepped back.</summary>
    private static readonly (float Scale, float Opacity) InFight = (0.75f, 0.5f);

    private Element? _face;
    private IndicatorView? _view;
    private SceneObject? _target;
    private IUnit? _enemy;
    private bool _isStruck;
    private bool _isAlly;
    private bool _isSpeaker;
    private HeroOutline? _hero;
    private AttackSigns? _signs;
    private Vector2 _way;
    private Vector3 _direction;
    private bool _canWait;
    private bool _isCovered;
    private bool _isReplaced;
    private float _importance = 1f;
    private float _presence;

    /// <summary>On which end of an enemy's bar it stands: 1 is the right one.</summary>
    private float _side = 1f;

    /// <summary>From its place up to where that is seen.</summary>
    private float _rise;

    /// <summary>How far up its arrow points, from -1 to 1.</summary>
    private float _tip;

    /// <summary>Where the icon is, from the screen's centre.</summary>
    public Vector2 Spot { get; private set; }

    /// <summary>Where it would be without the hero and other markers.</summary>
    public Vector2 Goal { get; private set; }

    /// <summary>Metres from the camera to its place.</summary>
    public float Distance { get; private set; }

    public bool IsSeen => !_isCovered && !_isReplaced && _view is { CanvasGroup.Opacity: > 0f };

    private bool IsArrow => arrow.IsActive;

    private (Sprite? Icon, Color Color) Kind => (_view!.IconImage.Sprite, _view.IconImage.Color);

    /// <summary>From a point to the icon or the distance above it.</summary>
    public float DistanceTo(Vector2 point) =>
        Vector2.Distance(point, Spot with { Y = Math.Clamp(point.Y, Spot.Y, Spot.Y + DistanceGap) }) - HalfIcon;

    /// <summary>Whether another is of no use beside this one.</summary>
    public bool StandsFor(MarkerPin other) => IsSeen && IsArrow == other.IsArrow
        && (_canWait == other._canWait ? Distance <= other.Distance : other._canWait)
        && ((Kind == other.Kind && Vector3.Dot(_direction, other._direction) > (IsArrow ? SameWay.Out : SameWay.In))
            || (IsArrow && other._canWait && MarkerRoom.Overlap(Goal, other.Goal)));

    public bool PointsToEnemyAt(Vector3 place) => _enemy is not null
        && Vector3.Dot(_direction, (place - Runtime.Cameras.Output.Position).Normalized()) > SameWay.Out;

    protected override void OnAfterCameras()
    {
        _face ??= Object.Require<Element>();
        _view ??= place.Object.Require<IndicatorView>();
        _hero ??= Object.GetInParents<HeroOutline>()!;
        _signs ??= _hero.Object.Require<AttackSigns>();
        if (place.Canvas is not { } canvas || _view.ViewModel.Target.Value is not { IsAlive: true } target)
        {
            return;
        }

        LookAt(target);
        var beside = _enemy is not null && !IsArrow ? Maths.InverseLerp(BarRange.Far, BarRange.Near, Distance) : 0f;
        _tip = IsArrow ? Vector3.Transform(Vector3.UnitY, arrow.LocalRotation).Y : 0f;
        _view.DistanceLabel.Element.Shift = new Vector2(0f, Lift * MathF.Max(_tip, 0f));

        var (at, ease) = (place.AnchoredPosition, 1f - MathF.Exp(-Haste * Runtime.Clock.UnscaledFrameTime));
        _rise = Maths.Lerp(_rise, IsArrow ? 0f : room.FindFoot(at, canvas.Size) - at.Y, ease);
        Goal = FindGoal(at, canvas.Size, beside);

        // All but who or what is to be struck, an ally who is out of the picture, and what moves its icon can wait.
        _canWait = _hero.IsFighting && !_isStruck && !(IsArrow && _isAlly) && !_view.ViewModel.PlayIconAnimation.Value;
        _isCovered = beside == 0f && room.IsCovered(this);
        _way = Vector2.Lerp(_way, beside == 0f && !_isCovered ? FindWayOffOthers(_hero, at, canvas.Size) : Vector2.Zero, ease);
        Spot = Goal + _way;
        var (bottom, top) = HeightsAt(Spot.X, canvas.Size);
        Spot = Spot with { Y = MathF.Min(MathF.Max(Spot.Y, bottom), top) };
        _isReplaced = IsArrow && _signs.StandFor(this);
        Fade();
        _face.AnchoredPosition = Spot - at;
        PlaceStem(_hero, at, isShown: !IsArrow && beside == 0f);
    }

    protected override void OnEnabled() => room.Add(this);

    protected override void OnDisabled() => room.Remove(this);

    private static float EdgeOf(Vector2 screen) => screen.X / 2f - HalfWidth;

    private void LookAt(SceneObject target)
    {
        if (_target != target)
        {
            (_target, _enemy) = (target, target.GetInParents<EnemyController>()?.Unit);
            _isSpeaker = target.Get<SpeechMarker>() is not null;
            _isAlly = target.GetInParents<IUnit>() is { Team: UnitType.Neutral };
            _isStruck = _enemy is not null || (!_isAlly && target.Get<IDamagable>() is not null);
        }

        var way = target.Position - Runtime.Cameras.Output.Position;
        (Distance, _direction, badge.Color) = (way.Length(), way.Normalized(), _view!.ArrowImage.Color);
    }

    /// <param name="beside">From 0 to 1, how much it stands beside an enemy's bar.</param>
    private Vector2 FindGoal(Vector2 at, Vector2 screen, float beside)
    {
        var edge = EdgeOf(screen);
        var height = IsArrow ? 0f : (_rise + Height) * (1f - beside);
        var (bottom, top) = HeightsAt(at.X, screen);
        if (beside > 0f)
        {
            at += FindWayBesideBar(at, edge) * beside;
        }
        else if (_isSpeaker && !IsArrow)
        {
            at.X += FindLean(screen);
        }

        return new Vector2(Math.Clamp(at.X, -edge, edge), MathF.Min(MathF.Max(at.Y + height, bottom), top));
    }

    private Vector2 FindWayBesideBar(Vector2 at, float edge)
    {
        var (shift, aside) = (bars.ShiftOver(_target!), new Vector2(HealthBarWindows.WidthOver(_enemy) / 2f + BarGap, 0f));
        if (!IsFree(_side) && IsFree(-_side))
        {
            _side = -_side;
        }

        return shift + aside * _side;

        bool IsFree(float side) => at + shift + aside * side is var spot && MathF.Abs(spot.X) <= edge && _hero!.Cover(spot) == 0f;
    }

    private float FindLean(Vector2 screen)
    {
        var (camera, chest) = (Runtime.Cameras.Output, _target!.Position - Maths.Up * ChestDepth);
        var seen = camera.WorldToViewport(chest).AsVector2();
        var aside = camera.WorldToViewport(chest + camera.Right * Lean).X - seen.X;
        return aside * screen.X * _hero!.Cover((seen - new Vector2(0.5f)) * screen);
    }

    private Vector2 FindWayOffOthers(HeroOutline hero, Vector2 at, Vector2 screen)
    {
        var ((bottom, top), edge) = (HeightsAt(at.X, screen), EdgeOf(screen));
        var isAtSide = IsArrow && MathF.Abs(at.X) / screen.X > MathF.Abs(at.Y) / screen.Y;
        return room.Clear(this, ClearOf(hero, Goal, top), Rect.Between(new Vector2(-edge, bottom), new Vector2(edge, top)), isAtSide) - Goal;
    }

    private void PlaceStem(HeroOutline hero, Vector2 at, bool isShown)
    {
        var foot = at + new Vector2(0f, _rise);
        var offset = Spot - foot;
        stem.Element.AnchoredPosition = foot - at + offset / 2f;
        stem.Element.SizeDelta = isShown && offset.Y > 0f ? new Vector2(34f, offset.Length()) : Vector2.Zero;
        stem.Object.LocalRotation = Maths.Euler(0f, 0f, -MathF.Atan2(offset.X, offset.Y) * Maths.RadiansToDegrees);
        stem.Color = badge.Color.WithAlpha(
            group.Opacity * Maths.Lerp(1f, LeastOpacity, MathF.Max(hero.Cover(foot), hero.Cover(foot + offset / 2f))));
    }

    /// <summary>The lowest and the highest place for the icon's centre.</summary>
    private (float Bottom, float Top) HeightsAt(float x, Vector2 screen)
    {
        var (floor, ceiling) = room.HeightsAt(x, screen, IsArrow);
        return (floor + Maths.Lerp(HalfIcon, ArrowReach, MathF.Max(-_tip, 0f)), ceiling - Reach - Lift * MathF.Max(_tip, 0f));
    }

    private void Fade()
    {
        var time = Runtime.Clock.UnscaledFrameTime;
        _importance = Maths.MoveTowards(_importance, _canWait ? 0f : 1f, time / StepBackTime);
        _presence = Maths.MoveTowards(_presence, _isCovered || _isReplaced ? 0f : 1f, time / HideTime);
        Object.LocalScale = new Vector3(Maths.Lerp(InFight.Scale, 1f, _importance));
        group.Opacity = Maths.Lerp(InFight.Opacity, 1f, _importance) * _presence;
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
