using System.Numerics;
using Skyline.Ai;
using Skyline.Content.Characters.Units;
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
/// Turns a marker into a pin: its tip stays on the marker's place, while its icon leans aside for the HUD, the hero and other signs. Over a
/// place in the picture the icon stands upright, as it would otherwise lie on the hero's head. An enemy's stands beside his health bar if it
/// can, and at the picture's edge an arrow points the way.
/// </summary>
internal sealed class MarkerPin(Element place, Image stem, ElementGroup group, Image badge, SceneObject arrow) : WorldSign
{
    /// <summary>From the icon's centre up to that of the distance.</summary>
    public const float DistanceGap = 80f;

    public const float HalfIcon = 32f;

    /// <summary>From the icon's centre to the tip of its arrow.</summary>
    public const float ArrowReach = 102f;

    public const float ArrowSize = 76f;

    /// <summary>From the place up to the icon's centre.</summary>
    private const float Height = 104f;

    /// <summary>How much higher the distance is over an arrow that points up.</summary>
    private const float Lift = 40f;

    /// <summary>In metres.</summary>
    private const float Lean = 1.2f;

    /// <summary>From a speaker's marker down to his chest.</summary>
    private const float ChestDepth = 0.6f;

    /// <summary>Of the stem, if it leads behind the hero or the HUD, or has stepped back.</summary>
    private const float LeastOpacity = 0.3f;

    /// <summary>Of the stem, which would flicker as the hero swings past it.</summary>
    private const float SecondsToFade = 0.25f;

    /// <summary>Metres from the camera within which an enemy has a bar, beside which his marker stands.</summary>
    private const float BarRange = 22f;

    private static readonly Vector2 ReachBesideBar = new(170f, 1f);

    /// <summary>Small, as its place tells the way.</summary>
    private static readonly Vector2 ReachAtEdge = new(300f);

    /// <summary>Of the widest distance.</summary>
    private static readonly Vector2 DistanceSize = new(112f, 32f);

    private Element _face = null!;
    private IndicatorView _view = null!;
    private SceneObject? _target;
    private IUnit? _enemy;
    private bool _isStruck;
    private bool _isSpeaker;
    private bool _isOutside;
    private float _stemOpacity;

    public override SignRank Rank => SignRank.Marker;

    protected override bool GoesRoundPlates => true;

    /// <summary>In a fight all can wait but who or what is to be struck, and what moves its icon.</summary>
    protected override bool StaysBack => Space.IsFighting && !_isStruck && !_view.ViewModel.PlayIconAnimation.Value;

    public override void TakePlace()
    {
        if (_view is not { CanvasGroup.Opacity: > 0f, ViewModel.Target.Value: { IsAlive: true } target })
        {
            Leave();
            return;
        }

        var isNew = !IsPlaced;
        LookAt(target);
        SetHome(place.AnchoredPosition, slides: _isOutside != arrow.IsActive);
        _isOutside = arrow.IsActive;
        var area = Measure(_view.DistanceLabel).Moved(Home);
        if (!arrow.IsActive && HasRoomBesideBar(area))
        {
            Settle(area, ReachBesideBar);
        }
        else if (arrow.IsActive)
        {
            Settle(area, ReachAtEdge);
        }
        else
        {
            Settle(area, new Vector2(Space.Screen.Height), new Vector2(FindLean(), Height));
        }

        _face.AnchoredPosition = Offset;
        Object.LocalScale = new Vector3(Scale);
        group.Opacity = Opacity;
        PlaceStem(isNew);
    }

    protected override void MoveBehind() => place.Object.DownOnHierarchy();

    protected override void OnCreated()
    {
        _face = Object.Require<Element>();
        _view = place.Object.Require<IndicatorView>();
    }

    private bool HasRoomBesideBar(Rect area) => _enemy is not null && Space.Project(_target!.Position).Z < BarRange
        && Space.Obstacles.FindWayOut(area, ReachBesideBar, Offset) is not null;

    /// <summary>A pin leans aside from a speaker whom the hero hides, so that a player who runs up to its icon sees him.</summary>
    private float FindLean()
    {
        var chest = Space.Project(_target!.Position - Maths.Up * ChestDepth);
        return _isSpeaker && Space.IsHidden(chest.AsVector2()) ? Lean * Space.UnitsPerMetre(chest.Z) : 0f;
    }

    private void LookAt(SceneObject target)
    {
        if (_target != target)
        {
            _target = target;
            _enemy = target.GetInParents<EnemyController>()?.Unit;
            _isSpeaker = target.Get<SpeechMarker>() is not null;
            _isStruck = _enemy is not null || target.Get<IDamagable>() is not (null or IUnit);
        }

        badge.Color = _view.ArrowImage.Color;
    }

    /// <summary>What it covers around the icon's centre, with its arrow and the distance, which is higher if that points up.</summary>
    private Rect Measure(Label distance)
    {
        var way = arrow.IsActive ? Vector3.Transform(Vector3.UnitY, arrow.LocalRotation).AsVector2() : Vector2.Zero;
        var (middle, wing) = (way * (ArrowReach - ArrowSize / 2f), new Vector2(way.Y, -way.X) * (ArrowSize / 2f));
        var area = Rect.Around(Vector2.Zero, new Vector2(2f * HalfIcon))
            .Union(Rect.Between(Vector2.Zero, way * ArrowReach))
            .Union(Rect.Between(middle - wing, middle + wing));
        distance.Element.Shift = new Vector2(0f, Lift * MathF.Max(way.Y, 0f));
        return distance.IsEnabled ? area.Union(Rect.Around(distance.Element.Shift + new Vector2(0f, DistanceGap), DistanceSize)) : area;
    }

    /// <summary>An icon that is level with its place needs none.</summary>
    private void PlaceStem(bool isNew)
    {
        stem.Element.AnchoredPosition = Offset / 2f;
        stem.Element.SizeDelta = MathF.Abs(Offset.Y) > HalfIcon ? new Vector2(arrow.IsActive ? 16f : 34f, Offset.Length()) : Vector2.Zero;
        stem.Object.LocalRotation = Maths.Euler(0f, 0f, -MathF.Atan2(Offset.X, Offset.Y) * Maths.RadiansToDegrees);
        var opacity = Opacity < 1f || Space.IsHidden(Home) || Space.IsHidden(Home + Offset / 2f) ? LeastOpacity : 1f;
        _stemOpacity = isNew ? opacity : Maths.MoveTowards(_stemOpacity, opacity, Runtime.Clock.UnscaledFrameTime / SecondsToFade);
        stem.Color = badge.Color.WithAlpha(group.Opacity * _stemOpacity);
    }
}
